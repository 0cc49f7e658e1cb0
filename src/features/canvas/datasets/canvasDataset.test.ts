import {aTile, tiles} from '@/data/repositories/testing/aTile'
import {listDataset, seedDataset, toCanvasElements, withPage} from './canvasDataset'

const bareLink = aTile('link', {text: {kind: 'url', body: 'https://studio.example/a'}})

it('lays out all but bare links, and leaves a list that has none as it is', () => {
  const pictures = tiles(3)
  expect(toCanvasElements(pictures)).toBe(pictures)
  expect(toCanvasElements([...pictures, bareLink])).toEqual(pictures)
  expect(listDataset('links', [bareLink])).toBeNull()
})

it.each([
  ['the slot where it was tapped', 200, 40, 40, 120],
  ['the end of a short list', 10, 40, 10, 11],
])('puts the seed into %s', (_where, count, slot, place, length) => {
  const seed = aTile('3')
  const page = {items: tiles(count + 1), nextCursor: null}
  const {elements} = seedDataset({key: 'similar', seed, slot, page})

  expect(elements.findIndex(({id}) => id === '3')).toBe(place)
  expect(elements).toHaveLength(length)
})

it('grows by what is new, until a cursor comes back', () => {
  const [first, second, third] = [aTile('1'), aTile('2'), aTile('3')]
  const start = listDataset('cluster', [first, second], {nextCursor: 'a'})!

  const grown = withPage(start, {items: [second, third], nextCursor: 'b'})
  expect(grown.elements).toEqual([first, second, third])
  expect(grown.nextCursor).toBe('b')

  const ended = withPage(grown, {items: [third], nextCursor: 'b'})
  expect(ended.elements).toBe(grown.elements)
  expect(ended.nextCursor).toBeNull()
})
