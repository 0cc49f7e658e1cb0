import {getCanContinueForStep} from '../state/form'
import {useOnboardingStore} from '../state/onboardingStore'
import {ONBOARDING_TRANSITION_DURATION, type OnboardingStep} from '../state/steps'

/** The step with an answer that last took the place of another, and when. */
let arrival: {step?: OnboardingStep; at: number} = {at: 0}

export function noteArrival(step: OnboardingStep) {
  const form = useOnboardingStore.getState()
  if (form.step !== step && getCanContinueForStep(step, form)) arrival = {step, at: Date.now()}
}

/** The second of two quick taps on Continue meets the next step, and would skip it unseen. */
export function unlessSecondTap(goOn: () => void) {
  const isArriving = Date.now() - arrival.at < ONBOARDING_TRANSITION_DURATION
  if (!isArriving || useOnboardingStore.getState().step !== arrival.step) goOn()
}
