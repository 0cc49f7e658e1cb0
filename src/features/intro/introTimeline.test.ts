import {logoTiming} from './introTimeline'

it.each([
  ['the shipped logo', 197, 3283, 1433],
  ['a shorter one', 120, 2000, 150],
  ['one that is over too soon', 60, 1000, 0],
])('lets the rest come in time with %s', (_, op, durationMs, step3DelayMs) => {
  expect(logoTiming({ip: 0, op, fr: 60})).toEqual({durationMs, step3DelayMs})
})
