import type {Gender} from '@/data/repositories/records/auth'
import type {OnboardingStep} from './steps'

export type OnboardingForm = {
  email: string
  password: string
  fullName: string
  age: string
  gender: Gender | null
  /** Without the "@" before it. */
  username: string
  /** The national number, digits only. */
  phoneNumber: string
  phoneCountryCode: string | null
  verificationCode: string
}

export const EMPTY_FORM: OnboardingForm = {
  email: '',
  password: '',
  fullName: '',
  age: '',
  gender: null,
  username: '',
  phoneNumber: '',
  phoneCountryCode: null,
  verificationCode: '',
}

const MIN_PASSWORD_LENGTH = 8
const MIN_AGE = 13
const MAX_AGE = 120

const rules: Record<OnboardingStep, (form: OnboardingForm) => boolean> = {
  email: ({email}) => isEmailFormatValid(email),
  password: ({password}) => password.trim().length >= MIN_PASSWORD_LENGTH,
  phoneNumber: ({phoneNumber, phoneCountryCode}) =>
    /^[0-9]{7,15}$/.test(phoneNumber) && phoneCountryCode !== null,
  confirmPhoneNumber: ({verificationCode}) => /^[0-9]{6}$/.test(verificationCode.trim()),
  fullName: ({fullName}) => fullName.trim() !== '',
  age: ({age}) => {
    const years = parseInt(age, 10)
    return years >= MIN_AGE && years <= MAX_AGE
  },
  gender: ({gender}) => gender !== null,
  username: ({username}) => username.trim() !== '',
}

export function getCanContinueForStep(step: OnboardingStep, form: OnboardingForm): boolean {
  return rules[step]?.(form) ?? false
}

function isEmailFormatValid(text: string): boolean {
  return /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text)
}

/** Takes out spaces; only the domain is indifferent to capitals. */
export function parseEmailInput(text: string): string {
  const email = text.replace(/\s/g, '')
  const at = email.indexOf('@')
  return at < 0 ? email : email.slice(0, at) + email.slice(at).toLowerCase()
}
