import type {KeyboardTypeOptions} from 'react-native'

/** In the order of the sign-up. The screen of the interests ends it and is no step. */
export const ONBOARDING_STEPS = [
  'email',
  'password',
  'phoneNumber',
  'confirmPhoneNumber',
  'fullName',
  'age',
  'gender',
  'username',
] as const

export type OnboardingStep = (typeof ONBOARDING_STEPS)[number]

export const ONBOARDING_PROGRESS_BY_STEP: Record<OnboardingStep, number> = {
  email: 1,
  password: 2,
  phoneNumber: 3,
  confirmPhoneNumber: 3,
  fullName: 4,
  age: 5,
  gender: 6,
  username: 7,
}
export const ONBOARDING_PROGRESS_TOTAL = 8

/** The slide of a step's content. */
export const ONBOARDING_TRANSITION_DURATION = 300
/** A new screen waits this long at the right before it slides in. */
export const ONBOARDING_STEP_TRANSITION_DELAY = 5
export const ONBOARDING_ELEMENT_FADE_DURATION = 200

/** The keyboard for each step's field. The gender needs none. */
export const KEYBOARD_BY_STEP: Partial<Record<OnboardingStep, KeyboardTypeOptions>> = {
  email: 'email-address',
  password: 'default',
  phoneNumber: 'phone-pad',
  confirmPhoneNumber: 'number-pad',
  fullName: 'default',
  age: 'number-pad',
  username: 'default',
}

export type OnboardingFlowOptions = {phoneVerificationMode: 'required' | 'skipped'}

export const DEFAULT_ONBOARDING_FLOW_OPTIONS: OnboardingFlowOptions = {
  phoneVerificationMode: 'required',
}

export type OnboardingFlowPlan = {
  steps: readonly OnboardingStep[]
  includesStep: (step: OnboardingStep) => boolean
  /** -1 for a step that is left out. */
  indexOf: (step: OnboardingStep) => number
}

export function getOnboardingFlowPlan({
  phoneVerificationMode,
}: OnboardingFlowOptions): OnboardingFlowPlan {
  const steps = ONBOARDING_STEPS.filter(
    step => phoneVerificationMode === 'required' || step !== 'confirmPhoneNumber',
  )
  return {
    steps,
    includesStep: step => steps.includes(step),
    indexOf: step => steps.indexOf(step),
  }
}
