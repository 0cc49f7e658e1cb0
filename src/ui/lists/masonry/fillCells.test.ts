import type {Tile} from './columns'
import {fillCells, rearrangeCells} from './fillCells'

type Plant = {id: string}

const plants = (...ids: string[]) =>
  ids.map((id, index): Tile<Plant> => ({item: {id}, index, left: 0, top: 0, width: 1, height: 1}))

const [fern, ivy, moss, rose, sage] = plants('fern', 'ivy', 'moss', 'rose', 'sage') as [
  Tile<Plant>,
  Tile<Plant>,
  Tile<Plant>,
  Tile<Plant>,
  Tile<Plant>,
]

const names = (cells: ReturnType<typeof fillCells<Plant>>) =>
  cells.map(({key, tile}) => `${key} ${tile.item.id}`)

it('gives the cells of tiles that left to those that come, and moves no other', () => {
  const first = fillCells([], [fern, ivy, moss])

  expect(names(first)).toEqual(['0 fern', '1 ivy', '2 moss'])
  expect(names(fillCells(first, [ivy, moss, rose, sage]))).toEqual([
    '0 rose',
    '1 ivy',
    '2 moss',
    '3 sage',
  ])
})

it('changes nothing while nothing comes', () => {
  const cells = fillCells([], [fern, ivy, moss])

  expect(fillCells(cells, [ivy])).toBe(cells)
})

it('lets items keep their cells in a new layout, in their new order and without those gone', () => {
  const before = fillCells([], [fern, ivy, moss])

  expect(names(rearrangeCells(before, plants('rose', 'moss', 'ivy')))).toEqual([
    '3 rose',
    '2 moss',
    '1 ivy',
  ])
})

it('moves no cell when the list has only grown', () => {
  const scrolled = fillCells(fillCells([], [fern, ivy]), [ivy, moss])
  const grown = plants('fern', 'ivy', 'moss', 'rose').slice(1)

  expect(names(rearrangeCells(scrolled, grown))).toEqual(['0 moss', '1 ivy', '2 rose'])
})
