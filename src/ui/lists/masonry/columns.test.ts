import {fillColumns, shareWithin, tilesWithin} from './columns'

const fill = (heights: number[], {width = 200, gap = 0} = {}) =>
  fillColumns(
    heights.map((height, index) => ({id: `plant-${index}`, height})),
    {count: 2, width, gap, heightOf: plant => plant.height},
  )

it('puts each item under the shortest column, the left one if both are equal', () => {
  const columns = fill([300, 100, 200, 50])

  expect(columns.tiles.map(column => column.map(({index, top}) => [index, top]))).toEqual([
    [
      [0, 0],
      [3, 300],
    ],
    [
      [1, 0],
      [2, 100],
    ],
  ])
  expect(columns.height).toBe(350)
})

it('keeps the gap between tiles and at both sides, and half of it above and below', () => {
  const columns = fill([100, 100, 50], {width: 400, gap: 2})

  expect(
    columns.tiles.map(column => column.map(({left, top, width}) => [left, top, width])),
  ).toEqual([
    [
      [2, 1, 197],
      [2, 103, 197],
    ],
    [[201, 1, 197]],
  ])
  expect(columns.height).toBe(154)
})

it('finds the tiles in a span as surely as a look at every single one', () => {
  const columns = fill(Array.from({length: 500}, (_, index) => 40 + ((index * 7919) % 211)))

  for (let top = -500; top < columns.height + 500; top += 97) {
    const span = {top, bottom: top + 800}
    const expected = columns.tiles
      .flat()
      .filter(tile => shareWithin(tile, span) > 0)
      .sort((one, other) => one.index - other.index)

    expect(tilesWithin(columns, span)).toEqual(expected)
  }
})

it('shows an item once that came twice', () => {
  const fern = {id: 'fern'}
  const columns = fillColumns([fern, {id: 'ivy'}, {...fern}], {
    count: 2,
    width: 200,
    gap: 0,
    heightOf: () => 100,
  })

  expect(columns.tiles.flat().map(({item}) => item.id)).toEqual(['fern', 'ivy'])
})
