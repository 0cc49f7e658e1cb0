import {useRef, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {signupSession} from '@/data/repositories/session/signupSession'
import {navigate} from '@/platform/pages/navigation'
import {Routes} from '@/platform/pages/routes'
import {useNextStep} from '../frame/useNextStep'
import {confirmedAnswers} from '../state/confirmedAnswers'
import {useOnboardingStore} from '../state/onboardingStore'
import {useOnboardingAuth} from '../useOnboardingAuth'

/** Known addresses go on to the login, new ones to the sign-up. */
export function useEmailCheck() {
  const {t} = useTranslation()
  const {actions} = useOnboardingAuth()
  const goOn = useNextStep('email')
  const [error, setError] = useState<string | null>(null)
  const typedEmail = useOnboardingStore(form => form.email)
  const [checkedEmail, setCheckedEmail] = useState<string | null>(null)
  // The state is a frame late for quick fingers.
  const latestCheck = useRef<string | null>(null)

  function noteCheck(email: string | null) {
    latestCheck.current = email
    setCheckedEmail(email)
  }

  async function proceed() {
    const {email} = useOnboardingStore.getState()
    // The address is taken, but by this very sign-up.
    if (signupSession.get() && confirmedAnswers.includes({registeredEmail: email})) {
      confirmedAnswers.add({email})
      return navigate(Routes.PASSWORD)
    }
    if (latestCheck.current === email) return
    noteCheck(email)
    setError(null)
    const isOutdated = () => useOnboardingStore.getState().email !== email
    try {
      const {isValid, isReturningUser} = await actions.resolveEmailPath(email)
      if (isOutdated()) return
      if (!isValid) return setError(t('onboarding.invalidEmail'))
      if (isReturningUser) return goOn(Routes.LOGIN)
      confirmedAnswers.add({email})
      goOn(Routes.PASSWORD)
    } catch {
      if (!isOutdated()) setError(t('errors.pleaseTryAgain'))
    } finally {
      if (latestCheck.current === email) noteCheck(null)
    }
  }

  return {error, setError, isChecking: checkedEmail === typedEmail, proceed: () => void proceed()}
}
