import {isPull, pulledBy} from './pull'

it.each([
  {travel: {x: 3, y: 3}, pulls: undefined},
  {travel: {x: 3, y: 4}, pulls: true},
  {travel: {x: 4, y: 4}, pulls: false},
  {travel: {x: 0, y: -4}, pulls: false},
])('a finger that moved by $travel pulls: $pulls', ({travel, pulls}) => {
  expect(isPull(travel, true)).toBe(pulls)
})

it('follows the finger at half its speed, but not without end', () => {
  expect(pulledBy(168)).toBe(84)
  expect(pulledBy(300)).toBe(112)
  expect(pulledBy(-20)).toBe(0)
})
