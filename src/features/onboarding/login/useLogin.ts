import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {DATA_SOURCE} from '@/platform/config'
import {navigate} from '@/platform/pages/navigation'
import {Routes} from '@/platform/pages/routes'
import {useOneAtATime} from '@/platform/useOneAtATime'
import {useToastStore} from '@/ui/feedback'
import {crossFade} from '../crossFade'
import {readNewUser} from '../readNewUser'
import {useOnboardingStore} from '../state/onboardingStore'
import {useOnboardingAuth} from '../useOnboardingAuth'

export function useLogin() {
  const {t} = useTranslation()
  const {actions} = useOnboardingAuth()
  const {isBusy, run} = useOneAtATime()
  const [error, setError] = useState<string | null>(null)

  async function signIn(identifier: string, password: string) {
    setError(null)
    try {
      const tokensBefore = tokenStore.get()
      const {ok, messageKey} = await actions.login(identifier, password)
      if (!ok) return setError(t(messageKey ?? 'errors.pleaseTryAgain'))

      const tokens = tokenStore.get()
      const user = await readNewUser().catch((failure: unknown) => {
        // Nobody is signed in, so nobody's new tokens may stay. Whoever tried again has others.
        if (tokenStore.get() === tokens) tokenStore.set(tokensBefore)
        throw failure
      })
      if (user.hasVerifiedProfile) return sendToDesk()

      await crossFade(() => useSessionStore.getState().signIn(user))
      if (DATA_SOURCE === 'mock') {
        useToastStore.getState().showInfo({text: t('mock.loginSimulated')})
      }
    } catch {
      setError(t('errors.pleaseTryAgain'))
    }
  }

  return {
    error,
    setError,
    isSigningIn: isBusy,
    signIn: (identifier: string, password: string) => run(() => signIn(identifier, password)),
  }
}

/** Owners of a verified profile work at a desk: the phone does not let them in. */
function sendToDesk() {
  useOnboardingStore.getState().resetAllOnboardingState()
  tokenStore.clear()
  navigate(Routes.OPEN_DESKTOP)
}
