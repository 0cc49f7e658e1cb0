import {useRef, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {tokenStore} from '@/data/client/auth/tokenStore'
import type {MeSummary} from '@/data/repositories/records/users'
import {repositories} from '@/data/repositories/repositories'
import {setKnownLandingProfile} from '@/data/repositories/session/landingFacts'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {DATA_SOURCE} from '@/platform/config'
import {navigate} from '@/platform/navigation'
import {Routes} from '@/platform/routes'
import {useToastStore} from '@/ui/feedback'
import {useOnboardingStore} from '../state/onboardingStore'
import {useOnboardingAuth} from '../useOnboardingAuth'

export function useLogin() {
  const {t} = useTranslation()
  const {actions} = useOnboardingAuth()
  const [error, setError] = useState<string | null>(null)
  const [isSigningIn, setSigningIn] = useState(false)
  const isBusy = useRef(false)

  async function signIn(identifier: string, password: string) {
    if (isBusy.current) return
    isBusy.current = true
    setError(null)
    setSigningIn(true)
    try {
      const tokensBefore = tokenStore.get()
      const {ok, messageKey} = await actions.login(identifier, password)
      if (!ok) return setError(t(messageKey ?? 'errors.pleaseTryAgain'))

      const user = await readUser().catch((failure: unknown) => {
        // Nobody is signed in, so nobody's new tokens may stay.
        tokenStore.set(tokensBefore)
        throw failure
      })
      enter(user, () => t('mock.loginSimulated'))
    } catch {
      setError(t('errors.pleaseTryAgain'))
    } finally {
      isBusy.current = false
      setSigningIn(false)
    }
  }

  return {
    error,
    setError,
    isSigningIn,
    signIn: (identifier: string, password: string) => void signIn(identifier, password),
  }
}

async function readUser(): Promise<MeSummary> {
  const user = await repositories.feed.getMe()
  setKnownLandingProfile(await repositories.feed.getMyLandingProfile())
  return user
}

/** Owners of a verified profile work at a desk: the phone does not let them in. */
function enter(user: MeSummary, mockNotice: () => string) {
  if (user.hasVerifiedProfile) {
    useOnboardingStore.getState().resetAllOnboardingState()
    tokenStore.clear()
    navigate(Routes.OPEN_DESKTOP)
    return
  }
  useSessionStore.getState().signIn(user)
  if (DATA_SOURCE === 'mock') useToastStore.getState().showInfo({text: mockNotice()})
}
