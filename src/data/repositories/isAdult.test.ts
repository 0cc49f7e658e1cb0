import {isAdult} from './isAdult'

const today = new Date(2031, 4, 10)

it.each([
  ['2013-05-10', true],
  ['2013-05-11', false],
  ['2013-06-01', false],
  ['2013-04-30T23:59:59Z', true],
  ['2012-02-31', false],
  ['soon', false],
  [null, false],
])('someone born on %s is of age: %s', (birthday, isOfAge) => {
  expect(isAdult(birthday, today)).toBe(isOfAge)
})
