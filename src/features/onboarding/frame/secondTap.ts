import {getCanContinueForStep} from '../state/form'
import {useOnboardingStore} from '../state/onboardingStore'
import {ONBOARDING_TRANSITION_DURATION, type OnboardingStep} from '../state/steps'

/** When a step with an answer last took the place of another. */
let arrivedAt = 0

export function noteArrival(step: OnboardingStep) {
  const form = useOnboardingStore.getState()
  if (form.step !== step && getCanContinueForStep(step, form)) arrivedAt = Date.now()
}

/** The second of two quick taps on Continue meets the next step, and would skip it unseen. */
export function unlessSecondTap(goOn: () => void) {
  if (Date.now() - arrivedAt >= ONBOARDING_TRANSITION_DURATION) goOn()
}
