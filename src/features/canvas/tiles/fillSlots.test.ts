import {tiles} from '@/data/repositories/testing/aTile'
import {getVisibleInstances} from '../world/instances'
import {buildCanvasLayout} from '../world/layout'
import {fillSlots, type TileSlot} from './fillSlots'

const layout = buildCanvasLayout(tiles(36), 390)
const [a, b, c, d, e] = getVisibleInstances(layout, {left: 0, right: 300, top: 0, bottom: 400}) as [
  TileSlot['instance'],
  TileSlot['instance'],
  TileSlot['instance'],
  TileSlot['instance'],
  TileSlot['instance'],
]
const small = {fadesIn: false, isLarge: false}
const names = (slots: readonly TileSlot[]) =>
  slots.map(({id, instance}) => `${id}: ${instance.element.id}`)

it('brings the first tiles first, in the views of those that left', () => {
  const before = fillSlots([], [a, b, c], Infinity, small)
  const after = fillSlots(before, [d, b, e], 1, small)

  expect(names(after)).toEqual([`0: ${d.element.id}`, `1: ${b.element.id}`, `2: ${c.element.id}`])
  expect(after[1]).toBe(before[1])
})

it('changes nothing while all that is wanted is there', () => {
  const before = fillSlots([], [a, b, c], Infinity, small)

  expect(fillSlots(before, [{...b}], Infinity, small)).toBe(before)
})

it('decodes a tile anew for a close look, but not for one from afar', () => {
  const large = {fadesIn: false, isLarge: true}
  const before = fillSlots([], [a], Infinity, small)
  const close = fillSlots(before, [a], Infinity, large)

  expect(close).toEqual([{...large, id: 0, instance: a}])
  expect(fillSlots(close, [a], Infinity, small)).toBe(close)
})

it('gives a tile another element in the view that it has', () => {
  const before = fillSlots([], [a, b], Infinity, small)
  const after = fillSlots(before, [{...b, element: c.element}, a], Infinity, small)

  expect(names(after)).toEqual([`0: ${a.element.id}`, `1: ${c.element.id}`])
})
