import type {ElementTileItem} from '@/data/repositories/records/elements'
import type {ImageSource} from '@/data/repositories/records/images'
import type {KeyedImage} from '@/platform/pictures/imageCache'
import {gridThumbnailSource} from './imageAddresses'

/** The first screenful loads by itself; grids prefetch from here on. */
export const GRID_PREFETCH_START_INDEX = 6

/** Grid, prefetch, viewer and canvas all find the thumbnail under this key. */
export function tileThumbCacheKey(elementId: string): string {
  return `${elementId}:thumb`
}

export function tilePrefetchSource(tile: ElementTileItem): KeyedImage | null {
  return tile.text ? null : tileThumbnailPlaceholder(tile.id, tile.image)
}

/** Stands in for a larger picture until that has arrived. */
export function tileThumbnailPlaceholder(elementId: string, image: ImageSource): KeyedImage | null {
  const uri = uriOfImageSource(gridThumbnailSource(image))
  return uri ? {uri, cacheKey: tileThumbCacheKey(elementId)} : null
}

export function uriOfImageSource(source: ImageSource | null | undefined): string | null {
  return typeof source === 'object' ? (source?.uri ?? null) : null
}
