import type {HomeChannel} from '@/data/repositories/records/account'

export const CHANNEL_FOR_YOU = 'forYou'
export const CHANNEL_FOLLOWING = 'following'
const FIXED_CHANNELS: readonly string[] = [CHANNEL_FOR_YOU, CHANNEL_FOLLOWING]

/** The service fills these itself; every other channel is an explore category. */
const SERVER_CHANNELS: readonly string[] = [
  'outfit',
  'outdoors',
  'campus',
  'art',
  'photography',
  'film',
]

/** The fixed channels and one more. */
export const MIN_MY_CHANNELS = FIXED_CHANNELS.length + 1

export function isFixedChannel(key: string): boolean {
  return FIXED_CHANNELS.includes(key)
}

export function isServerChannel(key: string): boolean {
  return SERVER_CHANNELS.includes(key)
}

export function channelTitle(key: string, t: (key: string) => string): string {
  return t(isFixedChannel(key) ? `home.${key}` : `home.channels.${key}`)
}

export type HomeChannels = {
  /** Every channel that exists. */
  catalog: readonly HomeChannel[]
  /** The pinned ones, in the user's order. */
  mine: readonly string[]
  /** The rest, in the order in which they are offered. */
  others: readonly string[]
}

/** A list that is missing or too short gives way to the whole catalogue. */
export function arrangeChannels(
  catalog: readonly HomeChannel[],
  wanted: readonly string[] | null,
  othersFirst: readonly string[] = [],
): HomeChannels {
  const known = unique(catalog.map(({key}) => key))
  const chosen = unique(wanted ?? []).filter(key => known.includes(key) && !isFixedChannel(key))
  const pinned = [...FIXED_CHANNELS, ...chosen]
  const mine = pinned.length < MIN_MY_CHANNELS ? known : pinned
  const others = unique([...othersFirst, ...known]).filter(
    key => known.includes(key) && !mine.includes(key),
  )
  return {catalog, mine, others}
}

/** What is no longer pinned goes to the end of the others. */
export function withMyChannels(
  {catalog, mine, others}: HomeChannels,
  wanted: readonly string[],
): HomeChannels {
  return arrangeChannels(catalog, wanted, [...others, ...mine])
}

export function isSameList(list: readonly string[], other: readonly string[]): boolean {
  return list.length === other.length && list.every((key, index) => key === other[index])
}

function unique(keys: readonly string[]): string[] {
  return [...new Set(keys)]
}
