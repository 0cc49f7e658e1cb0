import {resolveMockAssetUrl} from '../assetAddress'
import type {ImageSource} from '../records/images'
import type {Maybe} from './maybe'

/** The one rule by which an address becomes a picture. */
export function imageFromUrl(url: Maybe<string>): ImageSource | null {
  if (!url) return null
  return resolveMockAssetUrl(url) ?? {uri: url}
}

export type CoveredAnswer = {
  cover?: Maybe<{url?: Maybe<string>; video?: Maybe<{thumbnailUrl?: Maybe<string>}>}>
  coverImageUrl?: Maybe<string>
}

export function coverOf({cover, coverImageUrl}: CoveredAnswer): ImageSource | null {
  return imageFromUrl(cover?.url || coverImageUrl)
}

/** A cover that moves shows its still picture. */
export function coverOrPosterOf({cover, coverImageUrl}: CoveredAnswer): ImageSource | null {
  return imageFromUrl(cover?.url || cover?.video?.thumbnailUrl || coverImageUrl)
}

/** Width by height, 1 when either is missing. */
export function aspectRatioOf({
  width,
  height,
}: {
  width?: Maybe<number>
  height?: Maybe<number>
} = {}): number {
  return width && height && width > 0 && height > 0 ? width / height : 1
}
