import {canonicalMediaUrl, mediaUrl} from '@/data/client/endpoints/mediaEndpoints'
import type {ImageSource} from '@/data/repositories/records/images'
import {type KeyedImage, prefetchImages} from '@/platform/pictures/imageCache'

/** Whether all pictures now lie in the device's cache. It never rejects. */
export async function prefetch(
  sources: readonly (ImageSource | KeyedImage)[],
  {signal}: {signal?: AbortSignal} = {},
): Promise<boolean> {
  const images = sources
    .filter(source => typeof source === 'object')
    .filter(({uri}) => uri)
    .map(image => ({cacheKey: canonicalMediaUrl(image.uri), ...image, uri: mediaUrl(image.uri)}))
  if (images.length === 0 || signal?.aborted) return false
  return prefetchImages(images, signal)
}
