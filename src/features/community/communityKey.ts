const COMMUNITY_KEY_PREFIX = 'community:'

/** The channel in which a community's posts are. */
export function communityKey(communityId: string): string {
  return COMMUNITY_KEY_PREFIX + communityId
}
