import {encodeSolidBlurHash, getHexColorFromBlurHash, isBlurHash, isLightHexColor} from './blurHash'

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
  ['LEHV6nWB2yk8pyo0adR*.7kCMdnj', true],
  ['00TSUA', true],
  ['LEHV6nWB2yk8', false],
  ['00TSU"', false],
  ['', false],
])('%p can be drawn: %s', (hash, canBeDrawn) => {
  expect(isBlurHash(hash)).toBe(canBeDrawn)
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
