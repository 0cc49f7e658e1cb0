import type {TextKey} from '@/i18n/texts'
import type {HomeChannel} from './records/account'

export const CHANNEL_FOR_YOU = 'forYou'
export const CHANNEL_FOLLOWING = 'following'
export const FIXED_CHANNELS: readonly string[] = [CHANNEL_FOR_YOU, CHANNEL_FOLLOWING]

/** The service fills these itself; every other channel is an explore category. */
export const SERVER_CHANNELS: readonly string[] = [
  'outfit',
  'outdoors',
  'campus',
  'art',
  'photography',
  'film',
]

/** What the home page offers until the service has sent its own catalogue. */
export const DEFAULT_HOME_CHANNELS: readonly HomeChannel[] = [
  ...FIXED_CHANNELS.map(key => ({key, fixed: true})),
  ...SERVER_CHANNELS.map(key => ({key, fixed: false})),
]

export function isFixedChannel(key: string): boolean {
  return FIXED_CHANNELS.includes(key)
}

export function isServerChannel(key: string): boolean {
  return SERVER_CHANNELS.includes(key)
}

export function channelTitle(key: string, t: (key: TextKey) => string): string {
  // The service may know channels that the catalogues do not name.
  return t((isFixedChannel(key) ? `home.${key}` : `home.channels.${key}`) as TextKey)
}
