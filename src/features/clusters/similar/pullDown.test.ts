import {isPullDown, sendsBack} from './pullDown'

it.each([
  ['waits for a finger that has hardly moved', {x: 5, y: 5}, undefined],
  ['follows a finger that goes down', {x: 0, y: 6}, true],
  ['scrolls for one that goes up', {x: 0, y: -6}, false],
  ['leaves one alone that goes sideways', {x: 7, y: 6}, false],
  ['follows one that strays a little', {x: 16, y: 40}, true],
  ['leaves one alone that strays too far', {x: 17, y: 40}, false],
])('%s', (_what, way, decision) => {
  expect(isPullDown(way, true)).toBe(decision)
})

it('scrolls while the list is not at its top', () => {
  expect(isPullDown({x: 0, y: 6}, false)).toBe(false)
})

it.each([
  [96, 0, true],
  [95, 999, false],
  [95, 1000, true],
  [55, 5000, false],
])('goes or stays when it is let go after %i points at %i a second', (distance, velocity, goes) => {
  expect(sendsBack(distance, velocity)).toBe(goes)
})
