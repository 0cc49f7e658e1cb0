import {assignSlots} from './slots'

it('gives the cells of tiles that left to those that come, and moves no other', () => {
  const first = assignSlots(new Map(), ['fern', 'ivy', 'moss'])
  const second = assignSlots(first, ['ivy', 'moss', 'rose', 'sage'])

  expect(Object.fromEntries(first)).toEqual({fern: 0, ivy: 1, moss: 2})
  expect(Object.fromEntries(second)).toEqual({ivy: 1, moss: 2, rose: 0, sage: 3})
})

it('stays the same object while the same tiles show', () => {
  const slots = assignSlots(new Map(), ['fern', 'ivy'])

  expect(assignSlots(slots, ['ivy', 'fern'])).toBe(slots)
})
