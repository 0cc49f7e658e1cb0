import {type RefObject, useEffect} from 'react'
import type {TextInputInstance} from 'react-native'
import {ONBOARDING_ELEMENT_FADE_DURATION, type OnboardingStep} from '../state/steps'

export type InputRef = RefObject<TextInputInstance | null>

// The fields of all steps in the stack, so that going back can hand over the keyboard.
const inputs = new Map<OnboardingStep, InputRef>()

export function useRegisterOnboardingInput(step: OnboardingStep, input: InputRef) {
  useEffect(() => {
    inputs.set(step, input)
    return () => {
      // A newer screen of the same step may have taken the place.
      if (inputs.get(step) === input) inputs.delete(step)
    }
  }, [step, input])
}

export function hasRegisteredOnboardingInput(step: OnboardingStep): boolean {
  return inputs.has(step)
}

type BackNavigation = {
  navigateBack: () => void
  onComplete?: () => void
  previousStep: OnboardingStep
  preserveDurationMs?: number
  waitBeforeNavigatingMs?: number
}

/**
 * Goes back while the previous step's field holds the focus, so that the keyboard stays. Returns
 * how to call it off.
 */
export function scheduleOnboardingBackNavigationWithKeyboardPreserved({
  navigateBack,
  onComplete,
  previousStep,
  preserveDurationMs = ONBOARDING_ELEMENT_FADE_DURATION + 80,
  waitBeforeNavigatingMs = ONBOARDING_ELEMENT_FADE_DURATION,
}: BackNavigation): () => void {
  const start = Date.now()
  const input = inputs.get(previousStep)
  let frame: number | undefined

  function holdFocus() {
    if (Date.now() - start > preserveDurationMs) {
      onComplete?.()
      return
    }
    input?.current?.focus()
    frame = requestAnimationFrame(holdFocus)
  }
  holdFocus()
  const timer = setTimeout(navigateBack, waitBeforeNavigatingMs)

  return () => {
    clearTimeout(timer)
    if (frame !== undefined) cancelAnimationFrame(frame)
  }
}
