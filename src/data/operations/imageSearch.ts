import {fragment, operation} from './document'
import type {ListMetadataInput, Page} from './paging'
import type {ElementContentType, ElementOrder, Price, SearchOrigin} from './schema'

export type ElementImage = {
  width: number | null
  height: number | null
  aspectRatio: number | null
  url: string | null
  hash: string | null
  mp4Url: string | null
  mp4ThumbnailUrl: string | null
}

const elementImage = fragment`
  fragment ElementImage on Image {
    width height aspectRatio url hash mp4Url mp4ThumbnailUrl __typename
  }
`

export type TwitterMedia = {
  mediaId: string
  video: {url: string | null; isStored: boolean | null} | null
  image: ElementImage | null
}

const twitterMedia = fragment`
  fragment TwitterMedia on TwitterMedia {
    mediaId
    video { url isStored __typename }
    image { ...ElementImage __typename }
    __typename
  }
  ${elementImage}
`

export type ElementRawVideo = {
  thumbnail: {hash: string | null} | null
  width: number | null
  height: number | null
  duration: number | null
}

const elementRawVideo = fragment`
  fragment ElementRawVideo on Video {
    thumbnail { hash __typename }
    width height duration __typename
  }
`

export type ElementMux = {
  mp4Url: string | null
  thumbnailImageUrl: string | null
  playbackUrl: string | null
}

const elementMux = fragment`
  fragment ElementMux on Mux {
    mp4Url(quality: LOW)
    thumbnailImageUrl playbackUrl __typename
  }
`

export type ElementVideo = {
  aiGenerated: boolean | null
  notSafeForWorkStatus: string | null
  url: string | null
  isStored: boolean | null
  duration: number | null
}

const elementVideo = fragment`
  fragment ElementVideo on Video {
    aiGenerated notSafeForWorkStatus url isStored duration __typename
  }
`

export type BaseSearchElementTile = {
  id: string
  slateId: string | null
  image: ElementImage | null
  ownerId: string
  ownerName: string | null
  text: string | null
  type: string
  url: string | null
  articleTitle: string | null
  articleDescription: string | null
  sourceUrl: string | null
  productTitle: string | null
  aiGenerated: boolean | null
  notSafeForWorkStatus: string | null
  twitterAuthorUsername: string | null
  twitterAuthorName: string | null
  twitterMedia: TwitterMedia[]
  instagramAuthorName: string | null
  youtubeAuthorName: string | null
  tikTokAuthorName: string | null
  pinterestAuthorUsername: string | null
  pinterestAuthorName: string | null
  rawVideo: ElementRawVideo | null
  mux: ElementMux | null
  video: ElementVideo | null
  instagramContentAccessibility: string | null
  isInstagramCarousel: boolean
  isTwitterCarousel: boolean
  productPrice: Price | null
  isPublicDomain: boolean | null
  isDisliked: boolean | null
  generatedCaption: {text: string | null} | null
}

const baseSearchElementTile = fragment`
  fragment BaseSearchElementTile on SearchElement {
    id slateId
    image { ...ElementImage __typename }
    ownerId ownerName text type url articleTitle articleDescription sourceUrl productTitle
    aiGenerated notSafeForWorkStatus twitterAuthorUsername twitterAuthorName
    twitterMedia { ...TwitterMedia __typename }
    instagramAuthorName youtubeAuthorName tikTokAuthorName pinterestAuthorUsername
    pinterestAuthorName
    rawVideo { ...ElementRawVideo __typename }
    mux { ...ElementMux __typename }
    video { ...ElementVideo __typename }
    instagramContentAccessibility isInstagramCarousel isTwitterCarousel
    productPrice { value currency __typename }
    isPublicDomain
    isDisliked(userId: $userId)
    generatedCaption { text __typename }
    __typename
  }
  ${elementImage}
  ${twitterMedia}
  ${elementRawVideo}
  ${elementMux}
  ${elementVideo}
`

export type SearchElementContextMenu = {
  id: string
  type: string
  url: string | null
  notSafeForWorkStatus: string | null
  numberOfConnectedUsers: number
  downloadableImage: {url: string | null} | null
  downloadableVideo: {url: string | null; isStored: boolean | null} | null
  downloadableRawVideo: {url: string | null; isStored: boolean | null} | null
  ownerId: string
  isUrlEditable: boolean
  isSavedToLibrary?: boolean
  isUserPublicElement: boolean
  isConnectedByUser: boolean
  userContext: {connections: {meta: {count: number}}} | null
}

const searchElementContextMenu = fragment`
  fragment SearchElementContextMenu on SearchElement {
    id type url notSafeForWorkStatus numberOfConnectedUsers
    downloadableImage: image { url __typename }
    downloadableVideo: video { url isStored __typename }
    downloadableRawVideo: rawVideo { url isStored __typename }
    ownerId isUrlEditable
    isSavedToLibrary(userId: $userId) @skip(if: $enablePublicElements)
    isUserPublicElement(userId: $userId)
    isConnectedByUser(userId: $userId)
    userContext(userId: $userId) {
      connections { meta { count __typename } __typename }
      __typename
    }
    __typename
  }
`

export type SearchElementTile = BaseSearchElementTile & SearchElementContextMenu

const searchElementTile = fragment`
  fragment SearchElementTile on SearchElement {
    ...BaseSearchElementTile
    ...SearchElementContextMenu
    __typename
  }
  ${baseSearchElementTile}
  ${searchElementContextMenu}
`

/** The older search: its elements are no tiles yet. */
export const SearchGlobalElementsUserDocument = operation<
  {search: {elements: Page<SearchElementTile, 'nextPageCursor' | 'count'> | null}},
  {
    searchTerm: string
    origin?: SearchOrigin | null
    userId?: string | null
    meta: ListMetadataInput
    searchColor?: string | null
    isFollowing?: boolean | null
    contentType?: ElementContentType | null
    isAesthetic?: boolean | null
    searchUserId?: string | null
    order?: ElementOrder | null
    enablePublicElements: boolean
  }
>`
  query SearchGlobalElementsUser(
    $searchTerm: String!
    $origin: SearchOrigin
    $userId: UserId
    $meta: ListMetadataInput!
    $searchColor: String
    $isFollowing: Boolean
    $contentType: ElementContentTypeFilter
    $isAesthetic: Boolean
    $searchUserId: UserId
    $order: ElementOrder
    $enablePublicElements: Boolean!
  ) {
    __typename
    search(searchTerm: $searchTerm, searchOrigin: $origin) {
      elements(
        meta: $meta
        filters: {
          color: $searchColor
          isFollowing: $isFollowing
          contentType: $contentType
          isAesthetic: $isAesthetic
          userId: $searchUserId
        }
        order: $order
      ) {
        items { ...SearchElementTile __typename }
        meta { nextPageCursor count __typename }
        __typename
      }
      __typename
    }
  }
  ${searchElementTile}
`
