import {formatCompactCount} from './formatCompactCount'

it.each([
  [64, '64'],
  [999, '999'],
  [1000, '1k'],
  [1049, '1k'],
  [1250, '1.3k'],
  [1950, '1.9k'],
  [99_999, '100k'],
  // The unit goes by the count, not by what is left of it after rounding.
  [999_950, '1000k'],
  [2_345_678, '2.3m'],
])('writes %i as %s', (count, text) => {
  expect(formatCompactCount(count)).toBe(text)
})
