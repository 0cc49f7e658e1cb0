import type {ComponentType} from 'react'
import {useOnboardingStore} from '../state/onboardingStore'
import {getOnboardingFlowPlan, type OnboardingStep} from '../state/steps'

/** Empties the screen once it lies two steps behind, or when its step is left out. */
export function withOnboardingStepGuard<Props extends object>(
  stepName: OnboardingStep,
  Component: ComponentType<Props>,
) {
  return function GuardedScreen(props: Props) {
    const isNeeded = useOnboardingStore(({onboardingFlow, step}) => {
      const {includesStep, indexOf} = getOnboardingFlowPlan(onboardingFlow)
      return includesStep(stepName) && indexOf(stepName) >= indexOf(step) - 1
    })
    return isNeeded ? <Component {...props} /> : null
  }
}
