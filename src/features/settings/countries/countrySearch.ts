import {COUNTRIES, type Country} from '@/i18n/countries'
import {localizedCountryName} from '@/i18n/countryNames'
import {includesInAnyCase} from '@/platform/letterCase'

export type LabelledCountry = {country: Country; label: string}

/** In the table's order, by name in either language, by code or by number to dial. */
export function searchCountries(text: string, language: string): LabelledCountry[] {
  const wanted = text.trim()
  return COUNTRIES.map(country => ({
    country,
    label: localizedCountryName(country, language),
  })).filter(({country: {code, name, phoneCode}, label}) =>
    [label, name, code, phoneCode].some(property => includesInAnyCase(property, wanted)),
  )
}
