import {formatTime} from './formatTime'

it.each([
  [0, '0:00'],
  [5.9, '0:05'],
  [65, '1:05'],
  [3600, '1:00:00'],
  [3725, '1:02:05'],
  [-1, '0:00'],
  [Infinity, '0:00'],
  [NaN, '0:00'],
])('writes %d seconds as %s', (seconds, text) => {
  expect(formatTime(seconds)).toBe(text)
})
