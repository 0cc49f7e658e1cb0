import {signupSession} from '@/data/repositories/session/signupSession'
import {type RouteName, Routes} from '@/platform/pages/routes'
import {confirmedAnswers} from './state/confirmedAnswers'
import type {OnboardingForm} from './state/form'
import {useOnboardingStore} from './state/onboardingStore'
import {getOnboardingFlowPlan, type OnboardingStep} from './state/steps'

type EntryFacts = Pick<OnboardingForm, 'username' | 'fullName' | 'age' | 'gender'>

/** All that lies behind the account's creation, where a sign-up can go on. */
const STEP_BY_ROUTE = new Map<RouteName, OnboardingStep>([
  [Routes.PHONE_NUMBER, 'phoneNumber'],
  [Routes.CONFIRM_PHONE_NUMBER, 'confirmPhoneNumber'],
  [Routes.FULL_NAME, 'fullName'],
  [Routes.AGE, 'age'],
  [Routes.GENDER, 'gender'],
  [Routes.USERNAME, 'username'],
  // No step of its own: it lies over the last one.
  [Routes.ONBOARDING_INTERESTS, 'username'],
])

const ROUTES_AFTER_NAME: readonly RouteName[] = [Routes.AGE, Routes.GENDER, Routes.USERNAME]

/** The intro, or the step where an unfinished sign-up goes on. Puts the frame on that step. */
export function resolveInitialRoute(): RouteName {
  const route = signupSession.get() ? resumeSignup() : Routes.GET_STARTED
  const step = STEP_BY_ROUTE.get(route) ?? 'email'
  const {setStep, setChromeAndFooterStep, setProgressStep, setPhoneVerificationMode} =
    useOnboardingStore.getState()
  // Whoever got past the phone number has no code to confirm any more.
  const isPhoneOpen = step === 'phoneNumber' || step === 'confirmPhoneNumber' || step === 'email'
  setPhoneVerificationMode(isPhoneOpen ? 'required' : 'skipped')
  setStep(step)
  setChromeAndFooterStep(step)
  setProgressStep(step)
  return route
}

function resumeSignup(): RouteName {
  const {fullName, setEmail} = useOnboardingStore.getState()
  // The form may hold whatever was typed at the login.
  setEmail(confirmedAnswers.email)

  const route = resolveOnboardingEntryRoute(getConfirmedFacts(), signupSession.getLastRoute())
  // Only the last step sends the name, so one that was lost is asked for before going on.
  return fullName.trim() || !ROUTES_AFTER_NAME.includes(route) ? route : Routes.FULL_NAME
}

/** Leaves out what was typed but never reached the service: it is asked for again. */
function getConfirmedFacts(): EntryFacts {
  const {email, username, fullName, age, gender} = useOnboardingStore.getState()
  // The last step sends them together.
  const isSubmitted = confirmedAnswers.includes({registeredEmail: email, fullName, username})
  return {
    username: isSubmitted ? username : '',
    fullName: confirmedAnswers.includes({fullName}) ? fullName : '',
    age: confirmedAnswers.includes({age}) ? age : '',
    gender: confirmedAnswers.includes({gender}) ? gender : null,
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
  if (STEP_BY_ROUTE.has(route as RouteName)) signupSession.setLastRoute(route)
}

/** The route and all that lead to it. None leads back beyond the account's creation. */
export function getRoutesUpTo(route: RouteName): RouteName[] {
  const {includesStep} = getOnboardingFlowPlan(useOnboardingStore.getState().onboardingFlow)
  const routes = [...STEP_BY_ROUTE].filter(([, step]) => includesStep(step)).map(([name]) => name)
  return [...routes.slice(0, Math.max(routes.indexOf(route), 0)), route]
}
