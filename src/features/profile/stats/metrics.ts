import type {ClusterMetric, CreatorMetric, DailyCounts} from '@/data/operations/creatorStats'

export const CREATOR_METRICS = [
  'views',
  'saves',
  'downloads',
  'shares',
  'comments',
  'followers',
  'clusters',
  'clusterFollows',
] as const satisfies readonly (keyof DailyCounts)[]
export type DailyMetric = (typeof CREATOR_METRICS)[number]

/** What the most successful elements can be ranked by. */
export const TOP_METRICS = ['views', 'saves', 'downloads', 'shares', 'comments'] as const
export type TopMetric = (typeof TOP_METRICS)[number]

export const CLUSTER_TOP_METRICS = ['follows', 'elements'] as const
export type ClusterTopMetric = (typeof CLUSTER_TOP_METRICS)[number]

/** As the service writes it. */
export function inCapitals<Metric extends TopMetric | ClusterTopMetric>(metric: Metric) {
  return metric.toUpperCase() as Metric extends TopMetric ? CreatorMetric : ClusterMetric
}

export const CHART_HEIGHT = 120
const LOWEST_BAR = 3

/** A day with anything at all stands out from one without. */
export function barHeight(count: number, highest: number): number {
  return count > 0 ? Math.max(LOWEST_BAR, (count / Math.max(1, highest)) * CHART_HEIGHT) : 1
}

/** "2024-05-17" in short: "05/17". */
export function shortDate(date: string): string {
  return date.slice(5).replace('-', '/')
}

/** 1,234 in the way of the language. */
export function formatNumber(value: number, language: string): string {
  try {
    return new Intl.NumberFormat(language || 'zh').format(value)
  } catch {
    return `${value}`
  }
}

/** As many characters fit a line, or nearly. */
const LINE_LENGTH = 10

/**
 * The lines of a label, which shrinks until it fits them. Left to itself, a text rather breaks a
 * long word. Japanese writes no spaces, but "の" between two words.
 */
export function linesOf(label: string): string[] {
  if (label.length <= LINE_LENGTH) return [label]
  const longerPart = (place: number) => Math.max(place - 1, label.length - place)
  const [middle] = [...label.matchAll(/[ の-]/g)]
    .map(({index}) => index + 1)
    .sort((one, other) => longerPart(one) - longerPart(other))
  return middle ? [label.slice(0, middle).trimEnd(), label.slice(middle)] : [label]
}
