import {resolveMockAssetUrl} from '../assetAddress'
import type {ElementDetails} from '../records/elements'
import {NO_IMAGE, type ImageSource} from '../records/images'
import {
  getElementGeneratedCaptionText,
  isVideo,
  mapElementTile,
  pictureUrlOf,
  type ElementTileAnswer,
  type MediaAnswer,
} from './elements'
import {imageFromUrl} from './images'
import {mapReadable} from './mapReadable'
import type {Maybe} from './maybe'

export type ElementViewAnswer = {
  element: ElementTileAnswer & {ownerId?: Maybe<string>; owner?: Maybe<{id: string}>}
  media?: Maybe<readonly MediaAnswer[]>
  topUserConnections?: Maybe<{
    items?: Maybe<readonly {avatarUrl?: Maybe<string>}[]>
    meta?: Maybe<{count?: Maybe<number>}>
  }>
}

export type GroupAnswer = {
  elementView?: Maybe<{
    element?: Maybe<{
      group?: Maybe<{members: readonly {id: string; media?: Maybe<{url?: Maybe<string>}>}[]}>
    }>
  }>
}

export function mapElementDetails(
  {elementView}: {elementView: ElementViewAnswer},
  {areSavedToLibrary}: {areSavedToLibrary?: Maybe<readonly boolean[]>},
): ElementDetails {
  const {element} = elementView
  const tile = mapElementTile(element)
  const media = mediaOf(elementView)
  const video = videoOf(media)
  const connections = connectionsOf(elementView)
  const sourceUrl = element.source?.url || element.source?.sourceUrl
  const ownerId = element.ownerId || element.owner?.id
  const caption = getElementGeneratedCaptionText(element)

  return {
    id: tile.id,
    images: media.length
      ? media.map(medium => imageFromUrl(pictureUrlOf(medium)) ?? NO_IMAGE)
      : [tile.image],
    aspectRatio: tile.aspectRatio,
    isVideo: tile.isVideo,
    saved: areSavedToLibrary?.[0] ?? false,
    ...(tile.text ? {text: tile.text} : {}),
    ...(video ? {video} : {}),
    ...(connections ? {connections} : {}),
    ...(sourceUrl ? {sourceUrl} : {}),
    ...(ownerId ? {ownerId} : {}),
    ...(caption ? {caption} : {}),
    ...(tile.nsfw ? {nsfw: tile.nsfw} : {}),
    ...(tile.aiGenerated ? {aiGenerated: true} : {}),
  }
}

/** Shows all pictures of the element's group, opened at its own. */
export function applyElementGroup(
  details: ElementDetails,
  answer: GroupAnswer | null,
): ElementDetails {
  const group = answer?.elementView?.element?.group
  if (!group || details.text || details.video) return details

  const pictures = mapReadable(group.members, ({id, media}) =>
    media?.url ? {id, uri: media.url} : null,
  )
  const mediaIndex = pictures.findIndex(({id}) => id === details.id)
  if (pictures.length < 2 || mediaIndex < 0) return details
  return {
    ...details,
    images: pictures.map(({uri}) => ({uri})),
    mediaElementIds: pictures.map(({id}) => id),
    mediaIndex,
  }
}

function mediaOf({media, element}: ElementViewAnswer): readonly MediaAnswer[] {
  return media ?? element.multipleMedia ?? (element.media ? [element.media] : [])
}

function videoOf(media: readonly MediaAnswer[]): {source: ImageSource} | undefined {
  const medium = media.find(isVideo)
  const url = medium?.mux?.playbackUrl || medium?.url
  return url ? {source: resolveMockAssetUrl(url) ?? {uri: url}} : undefined
}

function connectionsOf({topUserConnections}: ElementViewAnswer): ElementDetails['connections'] {
  if (!topUserConnections) return undefined
  const avatars = mapReadable(topUserConnections.items, ({avatarUrl}) => {
    const avatar = imageFromUrl(avatarUrl)
    return avatar === null ? null : {avatar, verified: false}
  })
  return {avatars, count: topUserConnections.meta?.count ?? avatars.length}
}
