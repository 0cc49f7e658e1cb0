import type {ElementTileItem} from '../records/elements'
import {NO_IMAGE} from '../records/images'
import {aspectRatioOf, imageFromUrl, sensitiveContentOf} from './images'
import type {Maybe} from './maybe'

export type MediaAnswer = {
  __typename?: string
  url?: Maybe<string>
  width?: Maybe<number>
  height?: Maybe<number>
  blurHash?: Maybe<string>
  aiGenerated?: Maybe<boolean>
  notSafeForWorkStatus?: Maybe<string>
  /** The poster of a video. */
  thumbnail?: Maybe<{url?: Maybe<string>}>
  /** The moving form of an animated picture. */
  video?: Maybe<{thumbnailUrl?: Maybe<string>}>
  mux?: Maybe<{playbackUrl?: Maybe<string>}>
}

/** The fields of all kinds of tiles; each answer has those of its own kind. */
export type ElementTileAnswer = {
  __typename?: string
  id: string
  slateId?: Maybe<string>
  hasMoreMedia?: Maybe<boolean>
  media?: Maybe<MediaAnswer>
  multipleMedia?: Maybe<readonly MediaAnswer[]>
  text?: Maybe<string>
  articleTitle?: Maybe<string>
  /** Of a product. */
  name?: Maybe<string>
  source?: Maybe<{sourceUrl?: Maybe<string>; url?: Maybe<string>}>
  generatedCaption?: Maybe<{text?: Maybe<string>}>
  owner?: Maybe<{id: string}>
}

export function mapElementTile(tile: ElementTileAnswer): ElementTileItem {
  const {slateId, multipleMedia, hasMoreMedia, owner} = tile
  const medium = tile.media ?? multipleMedia?.[0]
  const hasSeveralMedia = hasMoreMedia || (multipleMedia?.length ?? 0) > 1

  return {
    id: tile.id,
    image: imageFromUrl(pictureUrlOf(medium)) ?? NO_IMAGE,
    aspectRatio: aspectRatioOf(medium ?? {}),
    mediaCount: hasSeveralMedia ? Math.max(2, multipleMedia?.length ?? 0) : 1,
    isVideo: isVideo(medium),
    ...sensitiveContentOf(medium),
    ...(medium?.blurHash ? {blurHash: medium.blurHash} : {}),
    ...(slateId ? {slateId} : {}),
    ...(owner ? {ownerId: owner.id} : {}),
    ...wordsOf(tile, medium),
  }
}

/** A video and an animated picture without an address of its own show their poster. */
export function pictureUrlOf(medium: Maybe<MediaAnswer>): Maybe<string> {
  return isVideo(medium)
    ? medium?.thumbnail?.url || medium?.url
    : medium?.url || medium?.video?.thumbnailUrl
}

export function isVideo(medium: Maybe<MediaAnswer>): boolean {
  return medium?.__typename === 'Video'
}

export function getElementGeneratedCaptionText({
  generatedCaption,
}: Pick<ElementTileAnswer, 'generatedCaption'>): string | null {
  return generatedCaption?.text?.trim() || null
}

/** Captions mark the words that one can search for. */
export function withoutTags(caption: string): string {
  return caption.replace(/<\/?n>/g, '').trim()
}

export function descriptionOf(
  element: Pick<ElementTileAnswer, 'generatedCaption' | 'name'>,
): Pick<ElementTileItem, 'description'> {
  const description = withoutTags(getElementGeneratedCaptionText(element) ?? element.name ?? '')
  return description ? {description} : {}
}

function wordsOf(
  tile: ElementTileAnswer,
  medium: Maybe<MediaAnswer>,
): Pick<ElementTileItem, 'text' | 'link' | 'description' | 'sourceUrl'> {
  const {__typename, text, source, articleTitle} = tile
  if (__typename === 'TextElementTile' && text) return {text: {kind: 'note', body: text}}

  const url = source?.sourceUrl || source?.url || ''
  if (__typename !== 'WebsiteElementTile') {
    return {...descriptionOf(tile), ...(url ? {sourceUrl: url} : {})}
  }
  return medium
    ? {link: {url, ...(articleTitle == null ? {} : {articleTitle})}}
    : {text: {kind: 'url', body: url || articleTitle || ''}}
}
