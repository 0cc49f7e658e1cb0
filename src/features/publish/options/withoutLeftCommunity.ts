import {hasLeftCommunity} from '@/data/repositories/pinned-communities/pinnedCommunities'
import type {PostOptionsValue} from './postOptionsValue'

/** The user may have left it since it was chosen, and can no longer post there. */
export function withoutLeftCommunity<Options extends Pick<PostOptionsValue, 'community'>>(
  options: Options,
): Options {
  const {community} = options
  return community && hasLeftCommunity(community.id) ? {...options, community: null} : options
}
