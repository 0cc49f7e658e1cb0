import {formatDob, normalizeDob, parseDobInputDate} from '@/data/repositories/dateOfBirth'
import type {AccountDetailsForm, AccountDetailsInfo} from '@/data/repositories/records/account'

/** As the fields show it. */
export type AccountForm = {email: string; birthday: string; countryCode: string}

export function accountForm({email, birthday, countryCode}: AccountDetailsInfo): AccountForm {
  return {email, birthday: formatDob(birthday), countryCode: countryCode ?? ''}
}

export function isFormValid({email, birthday}: AccountForm, earliest: Date, now: Date): boolean {
  const date = parseDobInputDate(birthday.trim())
  return (
    /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email.trim()) && !!date && date >= earliest && date <= now
  )
}

export function toAccountDetails({email, birthday, countryCode}: AccountForm): AccountDetailsForm {
  return {
    email: email.trim(),
    birthday: normalizeDob(birthday),
    countryCode: countryCode.trim() || null,
  }
}
