import {boardHeight, cellPosition, cellWidthIn, dropIndex, matching, withMoved} from './board'

const cellWidth = cellWidthIn(400)

it('lays the cells out in two columns, the other items below a heading', () => {
  expect(cellPosition('mine', 2, cellWidth, 3)).toEqual({left: 16, top: 52})
  expect(cellPosition('mine', 3, cellWidth, 3)).toEqual({left: 204, top: 52})
  expect(cellPosition('other', 0, cellWidth, 3)).toEqual({left: 16, top: 196})
  expect(boardHeight(5, 3)).toBe(288)
  expect(boardHeight(5, 0)).toBe(144)
})

it.each([
  ['over another cell', {left: 204, top: 52}, 3],
  ['over the fixed ones', {left: 16, top: 4}, 2],
  ['below all', {left: 16, top: 900}, 4],
  ['far to the right', {left: 900, top: 52}, 3],
  ['far to the left', {left: -900, top: 100}, 4],
])('drops a cell that hangs %s', (_where, place, index) => {
  expect(dropIndex({...place, cellWidth, fixedCount: 2, myCount: 5})).toBe(index)
})

it('moves an item in both directions', () => {
  expect(withMoved(['a', 'b', 'c', 'd'], 'b', 2)).toEqual(['a', 'c', 'b', 'd'])
  expect(withMoved(['a', 'b', 'c', 'd'], 'd', 1)).toEqual(['a', 'd', 'b', 'c'])
})

it('finds titles whatever their case, and everything while only spaces are typed', () => {
  const titleOf = (key: string) => key.toUpperCase()
  expect(matching(['art', 'film'], titleOf, ' Ar ')).toEqual(['art'])
  expect(matching(['art', 'film'], titleOf, '  ')).toEqual(['art', 'film'])
})
