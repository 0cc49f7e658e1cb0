import {dateWheels} from './dateWheels'

const first = new Date(1920, 0, 1)
const today = new Date(2026, 4, 17)

it.each([
  ['a short month', [2023, 2, 31], [2023, 2, 28], 12, 28],
  ['a leap year', [2024, 2, 31], [2024, 2, 29], 12, 29],
  ['the current month', [2026, 5, 31], [2026, 5, 17], 5, 17],
  ['the current year', [2026, 12, 31], [2026, 5, 17], 5, 17],
  ['a year too late', [2030, 1, 31], [2026, 1, 31], 5, 31],
  ['a year too early', [1900, 1, 1], [1920, 1, 1], 12, 31],
])('stays within %s', (_what, [year = 0, month = 0, day = 0], shown, lastMonth, lastDay) => {
  const wheels = dateWheels({year, month, day}, first, today)

  expect([wheels.year, wheels.month, wheels.day]).toEqual(shown)
  expect([wheels.months.at(-1), wheels.days.at(-1)]).toEqual([lastMonth, lastDay])
  expect([wheels.years[0], wheels.years.at(-1)]).toEqual([1920, 2026])
})
