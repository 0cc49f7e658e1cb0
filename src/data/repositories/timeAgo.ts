const MINUTE = 60
const HOUR = 60 * MINUTE
const DAY = 24 * HOUR

/** "3h": the age in whole units, the same in every language. Gives "" for what is no time. */
export function formatTimeAgoShort(instant: string, now = Date.now()): string {
  const age = Math.max(0, Math.floor((now - Date.parse(instant)) / 1000))
  if (Number.isNaN(age)) return ''
  if (age < MINUTE) return `${age}s`
  if (age < HOUR) return `${Math.floor(age / MINUTE)}m`
  if (age < DAY) return `${Math.floor(age / HOUR)}h`

  const days = Math.floor(age / DAY)
  if (days < 56) return `${days}d`
  return days < 365 ? `${Math.floor(days / 7)}w` : `${Math.floor(days / 365)}y`
}
