import {COUNTRIES, type Country} from '@/i18n/countries'
import {digitsIn} from './digitsIn'

export const DEFAULT_COUNTRY = 'US'
/** Of the countries that share a code, the one most numbers belong to, where the table differs. */
const MAIN_COUNTRIES = ['US', 'RU', 'NO', 'MA', 'FI']
/** No national number that begins like its own country's code has this many digits after it. */
const SAFE_REMAINDER = 10

export function phoneCodeOf(countryCode: string | null): string {
  const country = COUNTRIES.find(({code}) => code === (countryCode ?? DEFAULT_COUNTRY))
  return country?.phoneCode ?? '+1'
}

/** As the service takes numbers, and the codes that it sends to them. */
export const normalizePhoneInput = digitsIn

type PhoneInput = {
  phoneNumber: string
  countryCode: string
  /** The text begins with "+", but no country's code yet. */
  hasOpenCode: boolean
}

/** A number typed or filled in with its "+" brings its country along. */
export function readPhoneInput(text: string, countryCode: string): PhoneInput {
  const digits = normalizePhoneInput(text)
  // Copied from contacts, it may come after a mark that nobody sees.
  if (!/^\D*\+/.test(text)) return {phoneNumber: digits, countryCode, hasOpenCode: false}

  const country = countryOfNumber(`+${digits}`, countryCode)
  if (!country) return {phoneNumber: digits, countryCode, hasOpenCode: true}
  return {
    phoneNumber: digits.slice(country.phoneCode.length - 1),
    countryCode: country.code,
    hasOpenCode: false,
  }
}

function countryOfNumber(number: string, chosenCode: string): Country | undefined {
  const matching = COUNTRIES.filter(({phoneCode}) => number.startsWith(phoneCode))
  const longest = Math.max(...matching.map(({phoneCode}) => phoneCode.length))
  const candidates = matching.filter(({phoneCode}) => phoneCode.length === longest)
  return (
    candidates.find(({code}) => code === chosenCode) ??
    candidates.find(({code}) => MAIN_COUNTRIES.includes(code)) ??
    candidates[0]
  )
}

/** The number in its two parts, without the country's code where it was typed once more. */
export function dialledNumber(countryCode: string | null, phoneNumber: string) {
  const phoneCode = phoneCodeOf(countryCode)
  const code = phoneCode.slice(1)
  const isCodeRepeated =
    phoneNumber.startsWith(code) && phoneNumber.length - code.length >= SAFE_REMAINDER
  return {phoneCode, phoneNumber: isCodeRepeated ? phoneNumber.slice(code.length) : phoneNumber}
}
