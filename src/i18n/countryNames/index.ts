import {COUNTRIES, type Country} from '../countries'
import {de} from './de'
import {es} from './es'
import {fr} from './fr'
import {it} from './it'
import {ja} from './ja'
import {ko} from './ko'
import {nl} from './nl'
import {pt} from './pt'
import {vi} from './vi'
import {zh} from './zh'

/** By language, then by country code. English names stand in `COUNTRIES`. */
export const LOCALIZED_COUNTRY_NAMES = {de, es, fr, it, ja, ko, nl, pt, vi, zh}

const namesByLanguage: Record<string, Record<string, string>> = LOCALIZED_COUNTRY_NAMES
const countriesByCode = new Map(COUNTRIES.map(country => [country.code, country]))

/** Takes regional codes too: "pt-BR" gives Portuguese names. */
export function localizedCountryName(country: Country, language?: string | null): string {
  const [baseLanguage = ''] = (language ?? 'en').split('-')
  return namesByLanguage[baseLanguage]?.[country.code] ?? country.name
}

export function getLocalizedCountryLabel(code: string, language?: string | null): string {
  const country = countriesByCode.get(code)
  return country ? localizedCountryName(country, language) : code
}
