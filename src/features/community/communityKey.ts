const COMMUNITY_KEY_PREFIX = 'community:'

/** The channel in which a community's posts are. */
export function communityKey(communityId: string): string {
  return COMMUNITY_KEY_PREFIX + communityId
}

/** Null if the key is that of another channel. */
export function communityIdOfKey(key: string): string | null {
  return (key.startsWith(COMMUNITY_KEY_PREFIX) && key.slice(COMMUNITY_KEY_PREFIX.length)) || null
}
