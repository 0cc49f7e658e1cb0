import {formatDob, normalizeDob, parseDobInputDate} from '@/data/repositories/dateOfBirth'
import type {AccountDetailsForm, AccountDetailsInfo} from '@/data/repositories/records/account'
import type {TextKey} from '@/i18n/texts'

/** As the fields show it. */
export type AccountForm = {email: string; birthday: string; countryCode: string}

export function accountForm({email, birthday, countryCode}: AccountDetailsInfo): AccountForm {
  return {email, birthday: formatDob(birthday), countryCode: countryCode ?? ''}
}

type AccountErrors = Partial<Record<keyof AccountForm, TextKey>>

/** The key of each field's error. */
export function validateAccount(
  {email, birthday}: AccountForm,
  earliest: Date,
  now: Date,
): AccountErrors {
  const errors: AccountErrors = {}
  const date = parseDobInputDate(birthday.trim())
  if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email.trim())) errors.email = 'onboarding.invalidEmail'
  if (!date || date < earliest || date > now) errors.birthday = 'errors.dateOfBirthRequired'
  return errors
}

export function toAccountDetails({email, birthday, countryCode}: AccountForm): AccountDetailsForm {
  return {
    email: email.trim(),
    birthday: normalizeDob(birthday),
    countryCode: countryCode.trim() || null,
  }
}
