import {resolveMockAssetUrl} from '../assetAddress'
import type {ImageSource, SensitiveContent} from '../records/images'
import type {Maybe} from './maybe'

/** The one rule by which an address becomes a picture. */
export function imageFromUrl(url: Maybe<string>): ImageSource | null {
  if (!url) return null
  return resolveMockAssetUrl(url) ?? {uri: url}
}

type ContentFlags = {notSafeForWorkStatus?: Maybe<string>; aiGenerated?: Maybe<boolean>}

export function sensitiveContentOf(flags: Maybe<ContentFlags>): SensitiveContent {
  const status = flags?.notSafeForWorkStatus
  return {
    ...(status === 'SUGGESTIVE' || status === 'EXPLICIT' ? {nsfw: status} : {}),
    ...(flags?.aiGenerated ? {aiGenerated: true} : {}),
  }
}

export type CoveredAnswer = {
  cover?: Maybe<ContentFlags & {url?: Maybe<string>; video?: Maybe<{thumbnailUrl?: Maybe<string>}>}>
  coverImageUrl?: Maybe<string>
}

export function coverOf({cover, coverImageUrl}: CoveredAnswer): ImageSource | null {
  const image = imageFromUrl(cover?.url || coverImageUrl)
  return typeof image === 'object' && image ? {...image, ...sensitiveContentOf(cover)} : image
}

/** A cover that moves shows its still picture. */
export function coverOrPosterOf({cover, coverImageUrl}: CoveredAnswer): ImageSource | null {
  return coverOf({cover, coverImageUrl: cover?.video?.thumbnailUrl || coverImageUrl})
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
