import {aTile} from '@/data/repositories/testing/aTile'
import {cardAt, tiltOf, withSeed} from './seedHistory'

it.each([
  [141, null],
  [144, 0],
  [178, 1],
  [211, 1],
  [212, 2],
  [247, null],
])('finds under a finger at %i the card %s', (pageX, card) => {
  expect(cardAt(pageX, 3, 390)).toBe(card)
})

it('tilts an element always alike', () => {
  expect(tiltOf('abc')).toBe(-2.42)
})

it('remembers the last five, each once', () => {
  const ids = ['a', 'b', 'c', 'd', 'e', 'f', 'b']
  const history = ids.reduce<ReturnType<typeof withSeed>>(
    (items, id, time) => withSeed(items, aTile(id), time),
    [],
  )
  expect(history.map(({element}) => element.id)).toEqual(['b', 'f', 'e', 'd', 'c'])
})
