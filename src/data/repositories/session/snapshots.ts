import type {ResultOf} from '@/data/operations/document'
import type {FollowingFeedDocument, ForYouDetailedDocument} from '@/data/operations/feeds'
import type {PublicProfileDetails} from '@/data/operations/profiles'
import type {UserFollow} from '@/data/operations/social'
import {isRecord, isText} from '@/platform/isRecord'
import {getStorage, type KeyValueStorage} from '@/platform/storage'
import {withAssetNames, withAssetNumbers} from '../assetAddress'
import {type ElementTileAnswer, mapElementTile} from '../mappers/elements'

type ForYouData = ResultOf<typeof ForYouDetailedDocument>
type FollowingData = ResultOf<typeof FollowingFeedDocument>

// What the home feeds and the own profile show until the service answers: results as they came.
const feeds = getStorage('feed-data-cache')
const profiles = getStorage('profile-data-cache')

const myProfileKey = (userId: string) => `my-profile-v1-${userId}`
const myFollowersKey = (userId: string) => `my-followers-v1-${userId}`
const getForYouCacheKey = (userId: string) => `for-you-data-v4-${userId}`
export const getFollowingCacheKey = (userId: string) => `following-data-v4-${userId}`

/** Without what could not be shown, which would spoil it for the next start. */
export function saveCachedForYouData(userId: string, data: ForYouData) {
  const {forYou} = data
  const items = forYou?.items.filter(({element}) => isTile(element))
  const sound = forYou && items ? {...data, forYou: {...forYou, items}} : data
  writeSnapshot(feeds, getForYouCacheKey(userId), sound)
}

export function readCachedForYouData(userId: string): ForYouData | null {
  const snapshot = readSnapshot(feeds, getForYouCacheKey(userId))
  return isForYouData(snapshot) ? snapshot : null
}

export function clearCachedForYouData(userId: string) {
  feeds.remove(getForYouCacheKey(userId))
}

export function saveCachedFollowingData(userId: string, data: FollowingData) {
  writeSnapshot(feeds, getFollowingCacheKey(userId), data)
}

export function readCachedFollowingData(userId: string): FollowingData | null {
  const snapshot = readSnapshot(feeds, getFollowingCacheKey(userId))
  return isValidFollowingFeedCache(snapshot) ? snapshot : null
}

export function clearCachedFollowingData(userId: string) {
  feeds.remove(getFollowingCacheKey(userId))
}

export function clearFeedCache(userId: string) {
  clearCachedForYouData(userId)
  clearCachedFollowingData(userId)
}

export function saveCachedMyProfile(userId: string, profile: PublicProfileDetails) {
  writeSnapshot(profiles, myProfileKey(userId), profile)
}

export function readCachedMyProfile(userId: string): PublicProfileDetails | null {
  const snapshot = readSnapshot(profiles, myProfileKey(userId))
  return isProfile(snapshot) ? snapshot : null
}

/** The first ones, whose pictures the own profile shows. */
export function saveCachedMyFollowers(userId: string, followers: readonly UserFollow[]) {
  writeSnapshot(profiles, myFollowersKey(userId), followers)
}

export function readCachedMyFollowers(userId: string): readonly UserFollow[] | null {
  const snapshot = readSnapshot(profiles, myFollowersKey(userId))
  return Array.isArray(snapshot) ? snapshot : null
}

export function clearCachedMyProfile(userId: string) {
  profiles.remove(myProfileKey(userId))
  profiles.remove(myFollowersKey(userId))
}

function isForYouData(value: unknown): value is ForYouData {
  return hasItems(value, 'forYou', item => isTile(item.element))
}

/** An entry is drawn from its tiles, so one without any spoils the whole snapshot. */
function isValidFollowingFeedCache(value: unknown): value is FollowingData {
  return hasItems(value, 'followingFeed', ({collaborator, elementTiles}) => {
    const hasTiles = Array.isArray(elementTiles) && elementTiles.length > 0
    return isRecord(collaborator) && hasTiles && elementTiles.every(isTile)
  })
}

/** Whatever was stored: a tile that cannot be shown would keep the app from starting, each time. */
function isTile(value: unknown): boolean {
  try {
    const tile = mapElementTile(value as ElementTileAnswer)
    const {id, blurHash = '', text, link, sourceUrl = ''} = tile
    const {url, articleTitle = ''} = link ?? {url: ''}
    return [id, blurHash, text?.body ?? '', url, articleTitle, sourceUrl].every(isText)
  } catch {
    return false
  }
}

function isProfile(value: unknown): value is PublicProfileDetails {
  return isRecord(value) && isText(value.id)
}

function hasItems(
  value: unknown,
  field: string,
  isSound: (item: Record<string, unknown>) => boolean,
): boolean {
  const list = isRecord(value) ? value[field] : undefined
  if (!isRecord(list) || !Array.isArray(list.items) || !isRecord(list.meta)) return false
  return list.items.every((item: unknown) => isRecord(item) && isSound(item))
}

function writeSnapshot(storage: KeyValueStorage, key: string, data: object) {
  storage.set(key, withAssetNames(JSON.stringify(data)))
}

function readSnapshot(storage: KeyValueStorage, key: string): unknown {
  try {
    return JSON.parse(withAssetNumbers(storage.getString(key) ?? '') ?? '')
  } catch {
    return null
  }
}
