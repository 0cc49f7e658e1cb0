import {hexToHsv, hsvToHex, hsvToRgb, normalizeHexColor} from './colors'

it('finds blue at two thirds of the wheel', () => {
  expect(hsvToRgb(2 / 3, 1, 0.5)).toEqual({r: 0, g: 0, b: 128})
  expect(hexToHsv('#0000ff')?.h).toBeCloseTo(2 / 3)
})

it.each(['#1E90FF', 'ff0080', '#808000', '#00ff7f', '000000', 'FFFFFF'])(
  'finds the way from %s round the wheel and back',
  text => {
    const {h, s, v} = hexToHsv(text) ?? {h: NaN, s: NaN, v: NaN}
    expect(`#${hsvToHex(h, s, v)}`).toBe(normalizeHexColor(text)?.toUpperCase())
    expect(hsvToHex(h - 2, s, v)).toBe(hsvToHex(h, s, v))
  },
)

it.each(['', 'red', '#fff', '#12345g', '#1234567'])('takes "%s" for no colour', text => {
  expect(hexToHsv(text)).toBeNull()
})
