const DAY_MS = 86_400_000

const BANDS = ['today', 'yesterday', 'lastSevenDays', 'last30Days', 'older'] as const
export type AgeBand = (typeof BANDS)[number]

/** The first two go by the calendar of the phone, the next two by hours. */
export function activityGroupKeyOf(createdAt: string | undefined, now = Date.now()): AgeBand {
  const time = Date.parse(createdAt ?? '')
  const startOfToday = new Date(now).setHours(0, 0, 0, 0)
  if (time >= startOfToday) return 'today'
  if (time >= startOfToday - DAY_MS) return 'yesterday'
  if (now - time <= 7 * DAY_MS) return 'lastSevenDays'
  return now - time <= 30 * DAY_MS ? 'last30Days' : 'older'
}

/** Only bands that something fell into, newest first. */
export function groupActivities<Item extends {createdAt?: string}>(
  items: readonly Item[],
  now = Date.now(),
): {key: AgeBand; items: Item[]}[] {
  const bands = Object.groupBy(items, ({createdAt}) => activityGroupKeyOf(createdAt, now))
  return BANDS.flatMap(key => (bands[key] ? {key, items: bands[key]} : []))
}
