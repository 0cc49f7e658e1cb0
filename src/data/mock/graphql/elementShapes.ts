import {mockAssetUrl} from '@/data/repositories/assetAddress'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {encodeSolidBlurHash} from '@/platform/pictures/blurHash'
import {mockElementOwnerId, toElement} from '../elements'
import {captionOf, sourceUrlOf} from '../elementView/details'
import type {SeedTileRef} from '../feedPages'
import type {MockUser} from '../people'
import type {MockSeed} from '../seeds'
import {imageUrlOf} from './imageUrlOf'
import {personShape} from './peopleShapes'

// Answers of the service, in plain values. What a document does not ask for is left out later.

type ContentFlags = Pick<ElementTileItem, 'nsfw' | 'aiGenerated'>

export function contentFlagShape({nsfw, aiGenerated}: ContentFlags) {
  return {aiGenerated: aiGenerated ?? false, notSafeForWorkStatus: nsfw ?? 'SAFE'}
}

export function staticImageShape(seed: MockSeed, flags: ContentFlags = {}) {
  return {
    __typename: 'StaticImage',
    url: mockAssetUrl(seed.image),
    width: seed.w,
    height: seed.h,
    blurHash: encodeSolidBlurHash(seed.accent),
    ...contentFlagShape(flags),
  }
}

export function elementTileShape({id, seed}: SeedTileRef) {
  const media = staticImageShape(seed, toElement(seed, id))
  if (seed.link) {
    return {
      __typename: 'WebsiteElementTile',
      id,
      owner: ownerShape(id),
      isReadyToShow: true,
      title: seed.link.articleTitle ?? null,
      media,
      source: sourceShape(seed.link.url),
    }
  }
  return mediaTileShape(id, media, seed.mediaCount ?? 1)
}

export function feedElementTileShape(tile: ElementTileItem) {
  const {id, text, link} = tile
  if (text?.kind === 'note') {
    return {
      __typename: 'TextElementTile',
      id,
      owner: ownerShape(id),
      isReadyToShow: true,
      text: text.body,
      product: null,
    }
  }
  if (text || link) {
    return {
      __typename: 'WebsiteElementTile',
      id,
      owner: ownerShape(id),
      isReadyToShow: true,
      title: link?.articleTitle ?? null,
      media: text ? null : tileMediaShape(tile),
      source: sourceShape(text?.body ?? link?.url ?? null),
      product: null,
    }
  }
  return mediaTileShape(id, tileMediaShape(tile), Math.max(1, tile.mediaCount))
}

function mediaTileShape(id: string, media: object, mediaCount: number) {
  return {
    __typename: 'MediaElementTile',
    id,
    owner: ownerShape(id),
    isReadyToShow: true,
    hasMoreMedia: mediaCount > 1,
    media,
    multipleMedia: Array.from({length: mediaCount}, () => media),
    source: sourceShape(sourceUrlOf(id) ?? null),
    generatedCaption: captionShape(captionOf(id)),
    product: null,
  }
}

/** Were it left out, the post of an element that a list shows, too, would lose its author. */
function ownerShape(elementId: string) {
  const ownerId = mockElementOwnerId(elementId)
  return ownerId === null ? null : personShape(ownerId)
}

function tileMediaShape(tile: ElementTileItem) {
  const url = imageUrlOf(tile.image)
  const size = mediaSizeOf(tile.aspectRatio)
  if (tile.isVideo) return videoShape({url, posterUrl: url, ...size}, tile)
  return {
    __typename: 'StaticImage',
    url,
    ...size,
    blurHash: tile.blurHash ?? null,
    ...contentFlagShape(tile),
  }
}

/** The mock world keeps proportions only: every picture reports the same width. */
export function mediaSizeOf(aspectRatio: number) {
  const ratio = aspectRatio > 0 ? aspectRatio : 1
  return {width: 1000, height: Math.max(1, Math.round(1000 / ratio))}
}

export function videoShape(
  video: {url: string | null; posterUrl: string | null; width: number; height: number},
  flags: ContentFlags,
) {
  const {url, posterUrl, width, height} = video
  return {
    __typename: 'Video',
    url,
    width,
    height,
    isStored: true,
    thumbnail: {__typename: 'Thumbnail', url: posterUrl},
    mux: null,
    ...contentFlagShape(flags),
  }
}

export function captionShape(text: string | undefined) {
  return text === undefined ? null : {__typename: 'ElementCaption', text}
}

export function sourceShape(url: string | null) {
  return {__typename: 'ElementSource', url}
}

export function coverShape(url: string | null) {
  return url === null ? null : {__typename: 'StaticImage', url, blurHash: null}
}

export function userPublicProfileShape(user: Pick<MockUser, 'id' | 'username' | 'avatar'>) {
  return {
    __typename: 'UserPublicProfile',
    id: user.id,
    username: user.username,
    avatarUrl: imageUrlOf(user.avatar),
    verifiedProfile: null,
  }
}

/** The answer of a mutation that reports nothing but success, below the group it belongs to. */
export function successShape(group: string, field: string, success = true) {
  return {__typename: group, [field]: {__typename: 'MutationResponse', success}}
}
