export type CalendarDay = {year: number; month: number; day: number}

/** What the wheels offer, and the day in their middle. */
type DateWheels = CalendarDay & {years: number[]; months: number[]; days: number[]}

/**
 * Keeps within both ends, which count too. The day held is only brought into what is offered: the
 * 31st of January shows as the 28th of February, and as the 31st again in March.
 */
export function dateWheels(held: CalendarDay, first: Date, last: Date): DateWheels {
  const from = calendarDay(first)
  const to = calendarDay(last)

  const years = wholeNumbers(from.year, to.year)
  const year = nearest(held.year, years)
  const isFirstYear = year === from.year
  const isLastYear = year === to.year

  const months = wholeNumbers(isFirstYear ? from.month : 1, isLastYear ? to.month : 12)
  const month = nearest(held.month, months)

  const days = wholeNumbers(
    isFirstYear && month === from.month ? from.day : 1,
    isLastYear && month === to.month ? to.day : daysInMonth(year, month),
  )
  return {years, months, days, year, month, day: nearest(held.day, days)}
}

export function calendarDay(date: Date): CalendarDay {
  return {year: date.getFullYear(), month: date.getMonth() + 1, day: date.getDate()}
}

function daysInMonth(year: number, month: number) {
  return new Date(year, month, 0).getDate()
}

function wholeNumbers(from: number, to: number) {
  return Array.from({length: to - from + 1}, (_, index) => from + index)
}

function nearest(value: number, [first = value, ...others]: number[]) {
  return Math.min(Math.max(value, first), others.at(-1) ?? first)
}
