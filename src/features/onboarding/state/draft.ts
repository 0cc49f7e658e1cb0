import {isRecord} from '@/platform/isRecord'
import {getStorage, readJson, writeJson} from '@/platform/storage'
import {EMPTY_FORM, type OnboardingForm} from './form'
import {ONBOARDING_STEPS, type OnboardingStep} from './steps'

export type OnboardingDraft = {
  step: OnboardingStep
  /** Whose header is visible. */
  chromeStep: OnboardingStep
  /** Whose milestone the progress bar shows. */
  progressStep: OnboardingStep
  /** Whose footer exists. */
  footerStep: OnboardingStep
} & Omit<OnboardingForm, 'password' | 'verificationCode'> & {hasEditedUsernameManually: boolean}

export const EMPTY_DRAFT: OnboardingDraft = {
  step: 'email',
  chromeStep: 'email',
  progressStep: 'email',
  footerStep: 'email',
  email: EMPTY_FORM.email,
  fullName: EMPTY_FORM.fullName,
  age: EMPTY_FORM.age,
  gender: EMPTY_FORM.gender,
  username: EMPTY_FORM.username,
  hasEditedUsernameManually: false,
  phoneNumber: EMPTY_FORM.phoneNumber,
  phoneCountryCode: EMPTY_FORM.phoneCountryCode,
}

const DRAFT = 'draft'
const storage = getStorage('vellix-onboarding-draft')
const fields = Object.keys(EMPTY_DRAFT) as (keyof OnboardingDraft)[]

/** What an unfinished sign-up goes on with after a restart; never the password. */
export function saveDraft(state: OnboardingDraft) {
  writeJson(storage, DRAFT, Object.fromEntries(fields.map(field => [field, state[field]])))
}

export function readDraft(): Partial<OnboardingDraft> {
  const stored = readJson(storage, DRAFT)
  if (!isRecord(stored)) return {}
  return Object.fromEntries(Object.entries(stored).filter(([field, value]) => fits(field, value)))
}

export function clearOnboardingDraft() {
  storage.remove(DRAFT)
}

const STEP_FIELDS = ['step', 'chromeStep', 'progressStep', 'footerStep']

function fits(field: string, value: unknown): boolean {
  if (!(field in EMPTY_DRAFT)) return false
  if (STEP_FIELDS.includes(field)) return ONBOARDING_STEPS.some(step => step === value)
  const empty = EMPTY_DRAFT[field as keyof OnboardingDraft]
  return empty === null
    ? value === null || typeof value === 'string'
    : typeof value === typeof empty
}
