import {dialledNumber, readPhoneInput} from './phoneNumbers'

function dial(typed: string, country: string) {
  const {countryCode, phoneNumber} = readPhoneInput(typed, country)
  const number = dialledNumber(countryCode, phoneNumber)
  return `${countryCode} ${number.phoneCode} ${number.phoneNumber}`
}

it.each([
  ['(415) 555-0123', 'US', 'US +1 4155550123'],
  ['+1 (415) 555-0123', 'US', 'US +1 4155550123'],
  ['1 415 555 0123', 'US', 'US +1 4155550123'],
  ['+44 7700 900123', 'US', 'GB +44 7700900123'],
  ['+1 268 464 1234', 'DE', 'AG +1268 4641234'],
  ['+1 415 555 0123', 'CA', 'CA +1 4155550123'],
  ['+7 916 123 45 67', 'US', 'RU +7 9161234567'],
  ['+٩٧١ ٥٠ ١٢٣ ٤٥٦٧', 'US', 'AE +971 501234567'],
  ['\u202A+972 50 123 4567\u202C', 'US', 'IL +972 501234567'],
  // National numbers that happen to begin like their country's code.
  ['701 123 4567', 'KZ', 'KZ +7 7011234567'],
  ['4931 123456', 'DE', 'DE +49 4931123456'],
])('reads %s, typed with %s chosen, as %s', (typed, country, dialled) => {
  expect(dial(typed, country)).toBe(dialled)
})

it('waits for the rest of a code that is being typed', () => {
  expect(readPhoneInput('+4', 'US')).toEqual({
    phoneNumber: '4',
    countryCode: 'US',
    hasOpenCode: true,
  })
  expect(readPhoneInput('+44', 'US')).toMatchObject({phoneNumber: '', countryCode: 'GB'})
})
