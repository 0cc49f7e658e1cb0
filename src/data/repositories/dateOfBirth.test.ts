import {formatDob, normalizeDob} from './dateOfBirth'

it.each([
  ['1990-7-4', '1990-07-04'],
  ['1990-07-04T10:00:00Z', '1990-07-04'],
  ['7/4/1990', '1990-07-04'],
  ['07 / 04 / 1990', '1990-07-04'],
  ['2000-02-29', '2000-02-29'],
  ['2001-02-29', null],
  ['0050-01-01', null],
  ['04.07.1990', null],
  ['', null],
])('reads %s as %s', (text, date) => {
  expect(normalizeDob(text)).toBe(date)
})

it('shows a date as it can be typed', () => {
  expect(formatDob('1990-7-4')).toBe('07 / 04 / 1990')
  expect(formatDob('1990-02-30')).toBe('')
})
