import {encodeSolidBlurHash, getHexColorFromBlurHash, isLightHexColor} from './blurHash'

it.each([
  ['#ffffff', '00TSUA'],
  ['#000000', '000000'],
])('writes %s as %s and reads it back', (color, hash) => {
  expect(encodeSolidBlurHash(color)).toBe(hash)
  expect(getHexColorFromBlurHash(hash)).toBe(color)
})

it.each(['ffffff', '#fff', 'white'])('has no hash for %s', color => {
  expect(encodeSolidBlurHash(color)).toBeNull()
})

it.each([undefined, '', '00TSU', '00 SUA', '00TSU"'])('sees black in the unreadable %p', hash => {
  expect(getHexColorFromBlurHash(hash)).toBe('#000000')
})

it.each([
  ['#b3b3b3', true],
  ['#b2b2b2', false],
  ['#zzffff', false],
  ['#fff', false],
  [null, false],
])('%s is light: %s', (color, isLight) => {
  expect(isLightHexColor(color)).toBe(isLight)
})
