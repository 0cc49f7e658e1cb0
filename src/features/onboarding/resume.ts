import {signupSession} from '@/data/repositories/session/signupSession'
import {type RouteName, Routes} from '@/platform/routes'
import {confirmedAnswers} from './state/confirmedAnswers'
import type {OnboardingForm} from './state/form'
import {useOnboardingStore} from './state/onboardingStore'
import type {OnboardingStep} from './state/steps'

type EntryFacts = Pick<OnboardingForm, 'username' | 'fullName' | 'age' | 'gender'>

const STEP_BY_ROUTE = new Map<string, OnboardingStep>([
  [Routes.PHONE_NUMBER, 'phoneNumber'],
  [Routes.CONFIRM_PHONE_NUMBER, 'confirmPhoneNumber'],
  [Routes.FULL_NAME, 'fullName'],
  [Routes.AGE, 'age'],
  [Routes.GENDER, 'gender'],
  [Routes.USERNAME, 'username'],
])

/** The intro, or the step where an unfinished sign-up goes on. Puts the frame on that step. */
export function resolveInitialRoute(): RouteName {
  const route = signupSession.get()
    ? resolveOnboardingEntryRoute(getConfirmedFacts(), signupSession.getLastRoute())
    : Routes.GET_STARTED
  const step = STEP_BY_ROUTE.get(route) ?? 'email'
  const {setStep, setChromeAndFooterStep, setProgressStep} = useOnboardingStore.getState()
  setStep(step)
  setChromeAndFooterStep(step)
  setProgressStep(step)
  return route
}

/** Leaves out what was typed but never reached the service: it is asked for again. */
function getConfirmedFacts(): EntryFacts {
  const {username, fullName, age, gender} = useOnboardingStore.getState()
  return {
    username: confirmedAnswers.includes('username', username) ? username : '',
    fullName: confirmedAnswers.includes('fullName', fullName) ? fullName : '',
    age: confirmedAnswers.includes('age', age) ? age : '',
    gender: confirmedAnswers.includes('gender', gender) ? gender : null,
  }
}

export function resolveOnboardingEntryRoute(
  {username, fullName, age, gender}: EntryFacts,
  lastRoute: string | null,
): RouteName {
  const hasUsername = username.trim() !== ''

  if (
    lastRoute === Routes.PHONE_NUMBER ||
    lastRoute === Routes.CONFIRM_PHONE_NUMBER ||
    lastRoute === Routes.FULL_NAME
  ) {
    return lastRoute
  }
  if (!lastRoute && !hasUsername) {
    if (!age) return Routes.PHONE_NUMBER
    if (!fullName.trim()) return Routes.FULL_NAME
  }
  if (!age) return Routes.AGE
  if (!gender) return Routes.GENDER
  if (!hasUsername) return Routes.USERNAME
  return Routes.ONBOARDING_INTERESTS
}

/** Remembers how far an unfinished sign-up has come. */
export function recordRoute(route: string) {
  if (STEP_BY_ROUTE.has(route) || route === Routes.ONBOARDING_INTERESTS) {
    signupSession.setLastRoute(route)
  }
}
