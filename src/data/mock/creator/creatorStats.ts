import {getClusterCover} from '../clusters/clusterDetails'
import {mockClusterElements} from '../clusters/clusterElements'
import {getMyClusters} from '../clusters/ownClusters'
import {engagementOf} from '../comments/mockComments'
import {mockConnectionProfiles} from '../elementView/connections'
import {getMyElements} from '../profiles/myElements'
import {mockProfileDetails} from '../profiles/profiles'
import {mockStringHash} from '../stringHash'

const ELEMENT_METRICS = ['views', 'saves', 'downloads', 'shares', 'comments'] as const
const DAILY_METRICS = [...ELEMENT_METRICS, 'followers', 'clusters', 'clusterFollows'] as const
type DailyMetric = (typeof DAILY_METRICS)[number]

const DAY_MS = 86_400_000

/** The counters of every own element, the same that its page shows where it shows any. */
export function elementCounters() {
  return getMyElements().map(element => {
    const {viewCount, commentCount} = engagementOf(element.id)
    const saves = mockConnectionProfiles(element.id).length
    const counters = {
      views: viewCount + 3 * saves,
      saves,
      downloads: mockStringHash(`${element.id}:downloads`) % 9,
      shares: mockStringHash(`${element.id}:shares`) % 6,
      comments: commentCount,
    }
    return {element, ...counters}
  })
}

export function clusterCounters() {
  return getMyClusters().map(({id, meta}) => ({
    cluster: {id, name: meta.name, cover: getClusterCover(id)},
    follows: mockStringHash(`${id}:follows`) % 12,
    elements: mockClusterElements(id).length,
  }))
}

export function mockCreatorStats(days: number, utcOffsetMinutes: number, now = Date.now()) {
  const totals = countTotals()
  const today = now + utcOffsetMinutes * 60_000
  const daily = Array.from({length: days}, (_, place) => {
    const date = new Date(today - (days - 1 - place) * DAY_MS).toISOString().slice(0, 10)
    return {date, ...countDay(date, totals)}
  })
  const recent = countEach(metric => daily.reduce((sum, day) => sum + day[metric], 0))
  return {
    days,
    since: new Date(now - (days - 1) * DAY_MS).toISOString(),
    totals,
    recent: {elements: totals.elements, ...recent},
    daily,
  }
}

function countTotals() {
  const elements = elementCounters()
  const clusters = clusterCounters()
  const sumOf = (metric: (typeof ELEMENT_METRICS)[number]) =>
    elements.reduce((sum, counters) => sum + counters[metric], 0)
  return {
    elements: elements.length,
    views: sumOf('views'),
    saves: sumOf('saves'),
    downloads: sumOf('downloads'),
    shares: sumOf('shares'),
    comments: sumOf('comments'),
    followers: mockProfileDetails(null).followerCount,
    clusters: clusters.length,
    clusterFollows: clusters.reduce((sum, {follows}) => sum + follows, 0),
  }
}

/** Each day has its own share of the total, and a month never more than all of it. */
function countDay(date: string, totals: Record<DailyMetric, number>) {
  return countEach(metric => {
    const share = (1 + (mockStringHash(`${date}:${metric}`) % 5)) / 150
    return Math.floor(totals[metric] * share)
  })
}

function countEach(count: (metric: DailyMetric) => number): Record<DailyMetric, number> {
  return {
    views: count('views'),
    saves: count('saves'),
    downloads: count('downloads'),
    shares: count('shares'),
    comments: count('comments'),
    followers: count('followers'),
    clusters: count('clusters'),
    clusterFollows: count('clusterFollows'),
  }
}
