const YEAR_FIRST = /^(\d{4})-(\d{1,2})-(\d{1,2})(?:[T ].*)?$/
const MONTH_FIRST = /^(\d{1,2})\s*\/\s*(\d{1,2})\s*\/\s*(\d{4})$/

/** Reads "1990-07-04" (with or without a time) and "7 / 4 / 1990" as local midnight. */
export function parseDobInputDate(text: string | null | undefined): Date | null {
  const input = text?.trim() ?? ''
  const [, year, month, day] = YEAR_FIRST.exec(input) ?? []
  if (year && month && day) return toCalendarDate(Number(year), Number(month), Number(day))

  const [, firstMonth, firstDay, lastYear] = MONTH_FIRST.exec(input) ?? []
  return toCalendarDate(Number(lastYear), Number(firstMonth), Number(firstDay))
}

/** "1990-07-04" */
export function normalizeDob(text: string | null | undefined): string | null {
  const date = parseDobInputDate(text)
  return date && [date.getFullYear(), ...monthAndDay(date)].join('-')
}

/** "07 / 04 / 1990", or nothing for what is no date. */
export function formatDob(text: string | null | undefined): string {
  const date = parseDobInputDate(text)
  return date ? formatDobDisplayValue(date) : ''
}

export function formatDobDisplayValue(date: Date): string {
  return [...monthAndDay(date), date.getFullYear()].join(' / ')
}

export function padTwoDigits(value: number): string {
  return value < 10 ? `0${value}` : String(value)
}

function monthAndDay(date: Date) {
  return [padTwoDigits(date.getMonth() + 1), padTwoDigits(date.getDate())]
}

/** The 30th of February turns into a day of March, and years below 100 into the last century. */
function toCalendarDate(year: number, month: number, day: number): Date | null {
  const date = new Date(year, month - 1, day)
  const isReal =
    date.getFullYear() === year && date.getMonth() === month - 1 && date.getDate() === day
  return isReal ? date : null
}
