import {activityGroupKeyOf, groupActivities} from './ageBands'

const now = new Date(2026, 4, 17, 15).getTime()
const midnight = new Date(2026, 4, 17).getTime()
const DAY = 86_400_000

it.each([
  ['today', midnight],
  ['today', now + DAY],
  ['yesterday', midnight - 1],
  ['yesterday', midnight - DAY],
  ['lastSevenDays', midnight - DAY - 1],
  ['lastSevenDays', now - 7 * DAY],
  ['last30Days', now - 7 * DAY - 1],
  ['last30Days', now - 30 * DAY],
  ['older', now - 30 * DAY - 1],
])('is of %s', (band, time) => {
  expect(activityGroupKeyOf(new Date(time).toISOString(), now)).toBe(band)
})

it('counts what has no time as old, and lists no empty band', () => {
  const items = [{createdAt: 'soon'}, {}, {createdAt: new Date(now).toISOString()}]
  expect(groupActivities(items, now).map(({key, items: {length}}) => [key, length])).toEqual([
    ['today', 1],
    ['older', 2],
  ])
})
