import {searchCountries} from './countrySearch'

const codesFor = (text: string, language = 'en') =>
  searchCountries(text, language).map(({country}) => country.code)

it.each([
  {text: '+44', codes: ['GB', 'GG', 'IM', 'JE']},
  {text: '44', codes: ['AO', 'BM', 'GB', 'GG', 'IM', 'JE']},
  {text: 'us', codes: ['AT', 'AU', 'BY', 'CY', 'MU', 'RU', 'US']},
  {text: 'zz', codes: ['CG']},
  {text: ' gb ', codes: ['GB']},
  {text: 'nowhere', codes: []},
])('finds $codes for "$text"', ({text, codes}) => {
  expect(codesFor(text)).toEqual(codes)
})

it('lists every country while nothing is searched for', () => {
  const codes = codesFor('  ')
  expect(codes).toHaveLength(249)
  expect(codes[0]).toBe('AD')
})

it('finds a country by its own and by its English name', () => {
  expect(codesFor('deutsch', 'de')).toEqual(['DE'])
  expect(codesFor('germany', 'de')).toEqual(['DE'])
})
