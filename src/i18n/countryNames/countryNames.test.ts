import {COUNTRIES} from '../countries'
import {getLocalizedCountryLabel, LOCALIZED_COUNTRY_NAMES} from '.'

it.each([
  {code: 'DE', language: 'de', label: 'Deutschland'},
  {code: 'DE', language: 'de-CH', label: 'Deutschland'},
  {code: 'JP', language: 'ko', label: '일본'},
  {code: 'DE', language: 'en', label: 'Germany'},
  {code: 'DE', language: undefined, label: 'Germany'},
  {code: 'DE', language: '', label: 'Germany'},
  {code: 'DE', language: 'DE', label: 'Germany'},
  {code: 'de', language: 'de', label: 'de'},
  {code: 'constructor', language: 'constructor', label: 'constructor'},
])('calls $code "$label" in "$language"', ({code, language, label}) => {
  expect(getLocalizedCountryLabel(code, language)).toBe(label)
})

it('names every country in every language', () => {
  const codes = COUNTRIES.map(country => country.code)

  for (const names of Object.values(LOCALIZED_COUNTRY_NAMES)) {
    expect(Object.keys(names)).toEqual(codes)
  }
})
