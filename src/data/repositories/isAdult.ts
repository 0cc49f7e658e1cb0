const ADULT_AGE = 18

/** Birthdays are days of the calendar, the same in every time zone. */
export function isAdult(birthday: string | null | undefined, now = new Date()): boolean {
  const [, year, month, day] =
    /^(\d{4})-(\d\d)-(\d\d)(?!\d)/.exec(birthday ?? '')?.map(Number) ?? []
  if (!year || !month || !day || !isOnCalendar(year, month, day)) return false

  const [thisMonth, today] = [now.getMonth() + 1, now.getDate()]
  const hadBirthday = thisMonth > month || (thisMonth === month && today >= day)
  return now.getFullYear() - year - (hadBirthday ? 0 : 1) >= ADULT_AGE
}

function isOnCalendar(year: number, month: number, day: number) {
  const date = new Date(Date.UTC(year, month - 1, day))
  return date.getUTCMonth() === month - 1 && date.getUTCDate() === day
}
