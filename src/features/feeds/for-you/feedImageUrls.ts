import {toElementTiles} from '@/data/repositories/mappers/elementTiles'
import {onSignOut} from '@/data/repositories/session/onSignOut'
import {currentUserId} from '@/data/repositories/session/sessionStore'
import {readCachedForYouData} from '@/data/repositories/session/snapshots'
import {USES_MOCK} from '@/platform/config'
import {isRecord, isText} from '@/platform/isRecord'
import {type KeyedImage, preloadAsset} from '@/platform/pictures/imageCache'
import {getStorage, readJson, writeJson} from '@/platform/storage'
import {prefetch} from '@/ui/images'

/** Fill the first screen, or nearly. */
export const FEED_IMAGE_PREWARM_LIMIT = 4

const storage = getStorage('feed-image-url-cache')
const keyOf = (userId: string) => `feed-images-${userId}`

/** Keeps where the feed's first pictures come from, for the next start. */
export function saveFeedImageUrls(userId: string, images: readonly unknown[]) {
  const firstImages = soundImages(images)
  if (firstImages.length > 0) writeJson(storage, keyOf(userId), firstImages)
}

/** Begins to load them before there is a feed. */
export function prewarmFeedImages(userId: string | null | undefined) {
  const stored = userId ? readJson(storage, keyOf(userId)) : undefined
  const images = Array.isArray(stored) ? soundImages(stored) : []
  if (images.length > 0) void prefetch(images)
  if (userId && USES_MOCK) preloadMockPictures(userId)
}

function preloadMockPictures(userId: string) {
  const items = readCachedForYouData(userId)?.forYou?.items ?? []
  const elements = items.slice(0, FEED_IMAGE_PREWARM_LIMIT).map(({element}) => element)
  for (const {image} of toElementTiles(elements)) {
    if (typeof image === 'number') preloadAsset(image)
  }
}

/** Forgets them, so that the next start loads none early. @public */
export function clearFeedImageUrls(userId: string) {
  storage.remove(keyOf(userId))
}

onSignOut(() => clearFeedImageUrls(currentUserId() ?? ''))

function soundImages(images: readonly unknown[]): KeyedImage[] {
  return images.slice(0, FEED_IMAGE_PREWARM_LIMIT).filter(isKeyedImage)
}

function isKeyedImage(image: unknown): image is KeyedImage {
  return isRecord(image) && isText(image.uri) && image.uri !== '' && isText(image.cacheKey)
}
