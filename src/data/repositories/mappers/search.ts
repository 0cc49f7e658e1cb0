import type {ElementTileItem} from '../records/elements'
import {NO_IMAGE} from '../records/images'
import type {CursorPage} from '../records/pages'
import type {
  SearchClusterResult,
  SearchElementItem,
  SearchStarter,
  SearchUserResult,
} from '../records/search'
import {descriptionOf, mapElementTile, type ElementTileAnswer} from './elements'
import {
  aspectRatioOf,
  coverOf,
  imageFromUrl,
  sensitiveContentOf,
  type CoveredAnswer,
} from './images'
import type {Maybe} from './maybe'
import {toPage} from './pages'
import {isVerified, type UserAnswer} from './users'

export type SearchElementAnswer = {
  id: string
  aiGenerated?: Maybe<boolean>
  notSafeForWorkStatus?: Maybe<string>
  image?: Maybe<{
    url?: Maybe<string>
    aspectRatio?: Maybe<number>
    width?: Maybe<number>
    height?: Maybe<number>
  }>
  generatedCaption?: Maybe<{text?: Maybe<string>}>
}

export type SearchStarterAnswer = {
  id: string
  searchTerm: string
  primaryText: string
  secondaryText?: Maybe<string>
  coverImage?: Maybe<{url?: Maybe<string>}>
}

export type SearchClusterAnswer = CoveredAnswer & {
  id: string
  name: string
  numberOfElements?: Maybe<number>
  owner: {username: string}
}

export function mapSearchElement(element: SearchElementAnswer): SearchElementItem {
  const {image} = element
  return {
    id: element.id,
    image: imageFromUrl(image?.url) ?? NO_IMAGE,
    aspectRatio: image?.aspectRatio || aspectRatioOf(image ?? {}),
    mediaCount: 1,
    ...sensitiveContentOf(element),
    ...descriptionOf(element),
  }
}

export function mapSearchStarter(starter: SearchStarterAnswer): SearchStarter {
  const {secondaryText} = starter
  const coverImage = imageFromUrl(starter.coverImage?.url)
  return {
    id: starter.id,
    searchTerm: starter.searchTerm,
    primaryText: starter.primaryText,
    ...(secondaryText == null ? {} : {secondaryText}),
    ...(coverImage === null ? {} : {coverImage}),
  }
}

export function mapSearchClusterResult(cluster: SearchClusterAnswer): SearchClusterResult {
  const cover = coverOf(cluster)
  return {
    id: cluster.id,
    name: cluster.name,
    ownerUsername: cluster.owner.username,
    elementCount: cluster.numberOfElements ?? 0,
    ...(cover === null ? {} : {cover}),
  }
}

export function mapSearchUserResult(user: UserAnswer): SearchUserResult {
  const avatar = imageFromUrl(user.avatarUrl)
  return {
    id: user.id,
    name: user.name || user.fullName || user.username,
    username: user.username,
    ...(avatar === null ? {} : {avatar}),
    isVerified: isVerified(user),
  }
}

/** Every element search answers in this form. */
export function mapFoundElements(
  found: Maybe<{
    results?: Maybe<readonly {element: ElementTileAnswer}[]>
    meta?: Maybe<{nextPageCursor?: Maybe<string>}>
  }>,
): CursorPage<ElementTileItem> {
  return toPage({items: found?.results, meta: found?.meta}, ({element}) => mapElementTile(element))
}
