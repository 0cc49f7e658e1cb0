import type {TextKey} from '@/i18n/texts'

export type PasswordForm = {currentPassword: string; newPassword: string; confirmPassword: string}

const MAX_PASSWORD_LENGTH = 100

const MISSING = {
  currentPassword: 'errors.currentPasswordRequired',
  newPassword: 'errors.newPasswordRequired',
  confirmPassword: 'errors.confirmPasswordRequired',
} as const

type PasswordErrors = Partial<Record<keyof PasswordForm, TextKey>>

/** The key of each field's error. Passwords count as typed, blanks included. */
export function validatePasswords(form: PasswordForm): PasswordErrors {
  const errors: PasswordErrors = {}
  for (const field of ['currentPassword', 'newPassword', 'confirmPassword'] as const) {
    if (!form[field]) errors[field] = MISSING[field]
    else if (form[field].length > MAX_PASSWORD_LENGTH) errors[field] = 'errors.pleaseTryAgain'
  }
  const isComplete = Object.keys(errors).length === 0
  return isComplete && form.newPassword !== form.confirmPassword
    ? {confirmPassword: 'errors.passwordsDoNotMatch'}
    : errors
}
