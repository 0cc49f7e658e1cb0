/*
 * Builds the GraphQL selections for element tiles, each paired with a handwritten type of the same
 * shape. The selections nest: media sits inside the feed tile, the feed tile inside the viewer
 * preview, and the preview inside the details. Each fragment interpolates the text of the one it
 * spreads, so an operation embeds just the outermost fragment it needs. The types grow in parallel
 * by intersection, so a field added to a selection has to be added to its type as well.
 */
import {fragment} from './document'
import type {ConcreteType} from './possibleTypes'
import type {Price, VerifiedProfile} from './schema'

/** An animated image has its `video`; a video its `thumbnail` and its renditions (`mux`). */
export type ElementTileMedia = {
  __typename: ConcreteType<'Media'>
  aiGenerated: boolean | null
  notSafeForWorkStatus: string | null
  url: string | null
  width: number | null
  height: number | null
  /**
   * Undefined for a video, whose selection asks for `thumbnail.hash` instead.
   */
  blurHash?: string | null
  video?: {url: string | null; thumbnailUrl: string | null} | null
  isStored?: boolean | null
  duration?: number | null
  thumbnail?: {url: string | null; hash: string | null} | null
  mux?: {playbackUrl: string | null; mp4Url: string | null} | null
}

/**
 * Fields are selected per concrete type, so a field wanted for all three kinds has to be added to
 * each branch.
 */
const elementTileMedia = fragment`
  fragment ElementTileMedia on Media {
    __typename
    ... on StaticImage { __typename aiGenerated notSafeForWorkStatus url width height blurHash }
    ... on AnimatedImage {
      __typename aiGenerated notSafeForWorkStatus url width height blurHash
      video { __typename url thumbnailUrl }
    }
    ... on Video {
      __typename aiGenerated notSafeForWorkStatus url isStored width height duration
      thumbnail { __typename url hash }
      mux { __typename playbackUrl mp4Url(quality: LOW) }
    }
  }
`

/** Each kind of tile answers some of the optional fields. */
export type FeedElementTile = {
  __typename: ConcreteType<'ElementTile'>
  id: string
  slateId: string | null
  shareUrl: string | null
  contentType: string | null
  isReadyToShow: boolean | null
  contentAccessibility: string | null
  owner: {id: string; avatarUrl: string | null; verifiedProfile: VerifiedProfile | null} | null
  /**
   * `sourceUrl` is an alias of the schema's `url`, so `source.url` is undefined on a tile fetched
   * with the feed selection alone.
   */
  source: {sourceUrl: string | null} | null
  product: {
    id: string
    name: string | null
    description: string | null
    availability: string | null
    listPrice: Price | null
    salePrice: Price | null
    brand: {id: string; name: string | null; slug: string | null} | null
    offers: {url: string; domain: string | null}[] | null
    categories: {id: string; slug: string}[] | null
  } | null
  hasMoreMedia?: boolean | null
  generatedCaption?: {text: string | null} | null
  /**
   * Requested for media, product and website tiles; a text tile leaves it undefined.
   * `multipleMedia` and `hasMoreMedia` come from media tiles only.
   */
  media?: ElementTileMedia | null
  multipleMedia?: ElementTileMedia[] | null
  name?: string | null
  /**
   * A plain string on the product tile itself, unlike `product.brand`, which is an object with its
   * own id.
   */
  brand?: string | null
  description?: string | null
  price?: Price | null
  /**
   * The website tile's `title` and `description` are aliased, which keeps them apart from the
   * product tile's `description` in this flat type.
   */
  articleTitle?: string | null
  articleDescription?: string | null
  text?: string | null
}

export const feedElementTile = fragment`
  fragment FeedElementTile on ElementTile {
    __typename id slateId shareUrl contentType isReadyToShow contentAccessibility
    owner {
      __typename id avatarUrl
      verifiedProfile { __typename id slug name avatarUrl brand { __typename id } }
    }
    source { __typename sourceUrl: url }
    product {
      __typename id name description availability
      listPrice { __typename value currency }
      salePrice { __typename value currency }
      brand { __typename id name slug }
      offers { __typename url domain }
      categories { __typename id slug }
    }
    ... on MediaElementTile {
      __typename hasMoreMedia
      generatedCaption { __typename text }
      media { __typename ...ElementTileMedia }
      multipleMedia { __typename ...ElementTileMedia }
    }
    ... on ProductElementTile {
      __typename name brand description
      price { __typename value currency }
      generatedCaption { __typename text }
      media { __typename ...ElementTileMedia }
    }
    ... on WebsiteElementTile {
      __typename articleTitle: title articleDescription: description
      generatedCaption { __typename text }
      media { __typename ...ElementTileMedia }
    }
    ... on TextElementTile { __typename text generatedCaption { __typename text } }
  }
  ${elementTileMedia}
`

export type ElementTileViewerPreview = FeedElementTile & {
  userContext: {connections: {meta: {count: number}}; isPublicElement: boolean | null} | null
}

/**
 * `$viewerId` is a free variable here: an operation that spreads this fragment, directly or
 * through the details, must declare it, as `SpotlightUsers` does, or GraphQL validation rejects
 * the document.
 */
export const elementTileViewerPreview = fragment`
  fragment ElementTileViewerPreview on ElementTile {
    ...FeedElementTile
    userContext(userId: $viewerId) {
      __typename
      connections { __typename meta { __typename count } }
      isPublicElement
    }
  }
  ${feedElementTile}
`

export type ElementTileDetails = ElementTileViewerPreview & {
  createdAt: string
  isConnectedToCluster: boolean | null
  isFeatured: boolean | null
  originalClusterId: string | null
  ownerId: string | null
  processingState: string | null
  /**
   * Intersected with the feed tile's `source`, so a non-null value carries `sourceUrl` as well as
   * these fields, and both URLs hold the same value.
   */
  source: {
    url: string | null
    title: string | null
    description: string | null
    isEditable: boolean | null
    isPublicDomain: boolean | null
    author: {username: string; fullName: string | null} | null
  } | null
}

/**
 * Selects `source` a second time; GraphQL merges it with the feed tile's selection into one
 * object. The repeated `contentAccessibility` and `isReadyToShow` merge in the same way.
 */
export const elementTileDetails = fragment`
  fragment ElementTileDetails on ElementTile {
    __typename
    ...ElementTileViewerPreview
    contentAccessibility createdAt isConnectedToCluster isFeatured isReadyToShow
    originalClusterId ownerId processingState
    source {
      __typename url title description isEditable isPublicDomain
      author { __typename username fullName }
    }
  }
  ${elementTileViewerPreview}
`
