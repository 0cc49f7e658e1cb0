import {getHeroReflectionColor, getPagerBlend, mixHex} from './reflectionColors'
import {createReflectionSlot, getSlotColor} from './reflectionSlot'

it.each([
  ['#000000', '#ffffff', 0.5, '#808080'],
  ['#FF8800', '#00ff00', -1, '#ff8800'],
  ['#ff8800', '#00ff00', 7, '#00ff00'],
  ['rose', '#204060', 0.5, '#102030'],
])('mixes %s and %s by %d to %s', (from, to, share, mixed) => {
  expect(mixHex(from, to, share)).toBe(mixed)
})

it('runs from the last seller to the first', () => {
  const colors = ['#ff0000', '#00ff00', '#0000ff']
  expect([2.5, -0.5, 1, -3].map(place => getHeroReflectionColor(place, colors))).toEqual([
    '#800080',
    '#800080',
    '#00ff00',
    '#ff0000',
  ])
  expect(getHeroReflectionColor(4.2, [])).toBe('#000000')
})

it.each([
  {x: 500, width: 400, blend: {lower: 1, upper: 2, t: 0.25}},
  {x: 800, width: 400, blend: {lower: 2, upper: 2, t: 0}},
  {x: 9_999, width: 400, blend: {lower: 2, upper: 2, t: 0}},
  {x: 100, width: 0, blend: {lower: 0, upper: 0, t: 0}},
])('stands between two of three pages at $x', ({x, width, blend}) => {
  expect(getPagerBlend(x, width, 3)).toEqual(blend)
})

it('dissolves from one colour into the next', () => {
  const slot = createReflectionSlot()
  slot.color.set('#ffffff')
  expect(getSlotColor(slot)).toBe('#ffffff')
  slot.dissolveProgress.set(0.5)
  expect(getSlotColor(slot)).toBe('#808080')
})
