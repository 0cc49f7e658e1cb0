import type {ImageSource, SensitiveContent} from './images'
import type {CursorPage} from './pages'

export type ElementText = {
  kind: 'note' | 'url'
  /** A note's markdown, or the address of a link without a picture. */
  body: string
}

/** An element as every grid, feed and viewer list shows it. */
export type ElementTileItem = SensitiveContent & {
  id: string
  image: ImageSource
  /** Width by height, never 0. */
  aspectRatio: number
  /** Two or more mark a carousel. */
  mediaCount: number
  isVideo: boolean
  blurHash?: string
  /** The recommendation slate that the tile came from. */
  slateId?: string
  text?: ElementText
  /** A link that has a picture. */
  link?: {url: string; articleTitle?: string}
  /** What the picture shows, for those who cannot see it. */
  description?: string
  /** Where the picture comes from. */
  sourceUrl?: string
  ownerId?: string
}

/** An element as the full-screen viewer shows it. */
export type ElementDetails = SensitiveContent & {
  id: string
  images: ImageSource[]
  aspectRatio: number
  isVideo: boolean
  saved: boolean
  text?: ElementText
  video?: {source: ImageSource}
  /** The top users who saved it, and how many did. */
  connections?: {avatars: {avatar: ImageSource; verified: boolean}[]; count: number}
  sourceUrl?: string
  ownerId?: string
  caption?: string
  /** Grouped elements only: whose picture each of `images` is. */
  mediaElementIds?: string[]
  /** Grouped elements only: where this element stands in `images`. */
  mediaIndex?: number
}

export type ElementCreateTarget = {type: 'cluster'; clusterId: string} | {type: 'profile'}

export type PostVisibility = 'PUBLIC' | 'PRIVATE' | 'MUTUAL' | 'CUSTOM'

/** What a post sends to the service besides its media. */
export type PostPayload = {
  title?: string | null
  body?: string | null
  visibility: PostVisibility
  audienceUserIds: string[] | null
  channel: string | null
  communityId: string | null
}

export type ElementCreateItem =
  /** What is created together becomes one post, that of the first. */
  | {
      kind: 'media'
      uri: string
      width: number
      height: number
      isVideo: boolean
      post?: PostPayload
    }
  | {kind: 'note'; text: string; post?: PostPayload}
  | {kind: 'url'; url: string; post?: PostPayload}

/** An element that came into view. */
export type ImpressionRecord = {
  targetType: 'ELEMENT'
  targetId: string
  userInteractionSource: string
  slateId?: string | null
  contextId?: string | null
  position?: number | null
  viewable?: true
}

export type ElementEvent = {
  elementId: string
  eventType: 'ELEMENT_VIEWED' | 'ELEMENT_SHARED' | 'ELEMENT_LINK_COPIED' | 'ELEMENT_DOWNLOADED'
  /** In milliseconds. */
  viewTime?: number
  userInteractionSource?: string
  slateId?: string | null
  contextId?: string | null
}

export type ElementConnectionsPage<Item> = CursorPage<Item> & {total: number}
