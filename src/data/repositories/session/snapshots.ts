import {getStorage, writeJson} from '@/platform/storage'
import {MOCK_ASSET_PREFIX} from '../assetAddress'
import {isRecord} from '../isRecord'

// What the home feeds and the own profile show until the service answers: results as they came.
const feeds = getStorage('feed-data-cache')
const profiles = getStorage('profile-data-cache')

const myProfileKey = (userId: string) => `my-profile-v1-${userId}`
export const getForYouCacheKey = (userId: string) => `for-you-data-v4-${userId}`
export const getFollowingCacheKey = (userId: string) => `following-data-v4-${userId}`

export function saveCachedForYouData(userId: string, data: object) {
  writeJson(feeds, getForYouCacheKey(userId), data)
}

export function readCachedForYouData(userId: string) {
  return parseSnapshot(feeds.getString(getForYouCacheKey(userId)))
}

export function clearCachedForYouData(userId: string) {
  feeds.remove(getForYouCacheKey(userId))
}

export function saveCachedFollowingData(userId: string, data: object) {
  writeJson(feeds, getFollowingCacheKey(userId), data)
}

export function readCachedFollowingData(userId: string) {
  const snapshot = parseSnapshot(feeds.getString(getFollowingCacheKey(userId)))
  return isValidFollowingFeedCache(snapshot) ? snapshot : null
}

export function clearCachedFollowingData(userId: string) {
  feeds.remove(getFollowingCacheKey(userId))
}

export function clearFeedCache(userId: string) {
  clearCachedForYouData(userId)
  clearCachedFollowingData(userId)
}

export function saveCachedMyProfile(userId: string, profile: object) {
  writeJson(profiles, myProfileKey(userId), profile)
}

export function readCachedMyProfile(userId: string) {
  return parseSnapshot(profiles.getString(myProfileKey(userId)))
}

export function clearCachedMyProfile(userId: string) {
  profiles.remove(myProfileKey(userId))
}

/** An entry is drawn from its tiles, so one without any spoils the whole snapshot. */
export function isValidFollowingFeedCache(value: unknown): boolean {
  if (!isRecord(value) || !isRecord(value.followingFeed)) return false
  const {items} = value.followingFeed
  return (
    Array.isArray(items) &&
    items.every(
      (item: unknown) =>
        isRecord(item) && Array.isArray(item.elementTiles) && item.elementTiles.length > 0,
    )
  )
}

function parseSnapshot(text: string | undefined): Record<string, unknown> | null {
  // The numbers of the app's own pictures change between starts and would show others.
  if (!text || text.includes(MOCK_ASSET_PREFIX)) return null
  try {
    const value: unknown = JSON.parse(text)
    return isRecord(value) ? value : null
  } catch {
    return null
  }
}
