import type {HomeChannel} from './records/account'

/** What the home page offers until the service has sent its own catalogue. */
export const DEFAULT_HOME_CHANNELS: readonly HomeChannel[] = [
  {key: 'forYou', fixed: true},
  {key: 'following', fixed: true},
  {key: 'outfit', fixed: false},
  {key: 'outdoors', fixed: false},
  {key: 'campus', fixed: false},
  {key: 'art', fixed: false},
  {key: 'photography', fixed: false},
  {key: 'film', fixed: false},
]
