import {aTile, tiles} from '@/data/repositories/testing/aTile'
import {getVisibleInstances} from './instances'
import {
  buildCanvasLayout,
  getCanvasAspectRatio,
  getInitialWorldCenter,
  getSlotCenter,
} from './layout'
import {createRenderResolver} from './renderResolver'
import {buildWorld, instanceAt} from './world'

const plain = {focusElementIndex: null, focusSourceIndex: null}

it('fills nine columns from the middle outwards', () => {
  const {columns, cycleWidth} = buildCanvasLayout(
    [aTile('tall', {aspectRatio: 0.5}), ...tiles(39)],
    390,
  )

  expect(cycleWidth).toBe(877.5)
  expect(columns.map(({x}) => x)).toEqual([
    -437.75, -340.25, -242.75, -145.25, -47.75, 49.75, 147.25, 244.75, 342.25,
  ])
  expect(columns[4]?.items[0]).toMatchObject({slotIndex: 0, y: 0, height: 191})
  expect(columns[4]?.items[1]).toMatchObject({slotIndex: 9, y: 193})
  expect(columns[5]?.items[0]).toMatchObject({slotIndex: 1})
})

it('repeats few elements, and none at all', () => {
  const {columns} = buildCanvasLayout(tiles(1), 390)
  expect(columns.map(({items}) => items.length)).toEqual(Array(9).fill(4))

  const empty = buildCanvasLayout([], 390)
  expect(getInitialWorldCenter(empty, null)).toEqual({x: 0, y: 0})
  expect(getVisibleInstances(empty, {left: 0, right: 400, top: 0, bottom: 800})).toEqual([])
})

it.each([
  [0, 1],
  [-1, 1],
  [Number.NaN, 1],
  [20, 10 / 3],
  [0.1, 0.3],
])('takes an aspect ratio of %p for %p', (aspectRatio, expected) => {
  expect(getCanvasAspectRatio({aspectRatio})).toBe(expected)
})

it('lets every tile keep its place when similar elements come around a seed', () => {
  const before = buildWorld(
    {...plain, elements: tiles(120), datasetKey: 'feed', viewportWidth: 390},
    null,
  )
  const seed = aTile('seed', {aspectRatio: 2})
  const around = {focusElementIndex: 3, focusSourceIndex: 40}
  const after = buildWorld(
    {...around, elements: tiles(60).toSpliced(3, 0, seed), datasetKey: 'seed', viewportWidth: 390},
    before,
  )
  const center = getSlotCenter(after.layout, 40, 2, -1)

  expect(center).toEqual(getSlotCenter(before.layout, 40, 2, -1))
  expect(center && instanceAt(after, center)).toMatchObject({
    element: seed,
    repeatX: 2,
    repeatY: -1,
  })
})

it('hangs each repeat to the right lower by a seventh', () => {
  const layout = buildCanvasLayout(tiles(36), 390)
  const height = layout.columns[4]?.cycleHeight ?? 0
  const hang = (repeatX: number) =>
    ((getSlotCenter(layout, 0, repeatX, 0)?.y ?? 0) - (getSlotCenter(layout, 0, 0, 0)?.y ?? 0)) /
    height

  expect([-1, 1, 7].map(hang)).toEqual([6 / 7, 1 / 7, 0].map(share => expect.closeTo(share)))
})

it('shows later pages further out, and keeps them when more arrive', () => {
  let elements = tiles(360)
  const item = buildCanvasLayout(elements.slice(0, 120), 390).columns[4]?.items[0]
  if (!item) throw new Error('The layout is empty')
  const {resolve, clear} = createRenderResolver(
    () => elements,
    () => 120,
  )
  const pages = () => [0, 1, 2, 3, 4].map(repeatX => resolve(item, repeatX, 0)?.pageIndex).join(' ')

  expect(pages()).toBe('0 1 2 1 2')
  elements = tiles(2880)
  expect(pages()).toBe('0 1 2 1 2')
  clear()
  expect(pages()).toBe('0 1 5 9 13')
})
