import {step3DelayOf} from './introTimeline'

it.each([
  ['the shipped logo', 197, 1433],
  ['a shorter one', 120, 150],
  ['one that is over too soon', 60, 0],
])('lets the rest come in time with %s', (_, op, delayMs) => {
  expect(step3DelayOf({ip: 0, op, fr: 60})).toBe(delayMs)
})
