import {centeredPadding, centeringOffset, underlineStops} from './geometry'

it('draws the underline shorter than its tab, but never with a negative width', () => {
  const tabs = [
    {x: 0, width: 60},
    {x: 60, width: 10},
  ]

  expect(underlineStops(tabs, 8)).toEqual([
    {x: 8, width: 44},
    {x: 68, width: 0},
  ])
})

it.each([
  ['centres tabs that have room', 200, {paddingLeft: 100, paddingRight: 100}],
  ['moves them left to clear the trailing element', 320, {paddingLeft: 32, paddingRight: 48}],
  ['lets them scroll when the room is too small', 380, {paddingLeft: 0, paddingRight: 60}],
])('%s', (_title, tabsWidth, padding) => {
  expect(centeredPadding({rowWidth: 400, tabsWidth, trailingWidth: 60, gap: 12})).toEqual(padding)
})

it('scrolls a tab into the middle, not beyond the start', () => {
  expect(centeringOffset({x: 300, width: 100}, 400)).toBe(150)
  expect(centeringOffset({x: 20, width: 100}, 400)).toBe(0)
})
