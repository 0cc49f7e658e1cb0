import {fragment, operation} from './document'
import {listMetadata, type ListMetadataInput, type Page} from './paging'
import {elementTileDetails, type ElementTileDetails} from './tiles'

export type ExploreFeaturedSpotlightCover = {
  aiGenerated: boolean | null
  notSafeForWorkStatus: string | null
  url: string | null
  blurHash: string | null
  video?: {thumbnailUrl: string | null} | null
}

const exploreFeaturedSpotlightCover = fragment`
  fragment ExploreFeaturedSpotlightCover on StoredImage {
    __typename aiGenerated notSafeForWorkStatus url blurHash
    ... on AnimatedImage { __typename video { __typename thumbnailUrl } }
  }
`

export type ExploreFeaturedSpotlightTopElementTiles = {
  topElements:
    | {
        id: string
        media?: {
          aiGenerated: boolean | null
          url: string | null
          notSafeForWorkStatus: string | null
          blurHash: string | null
        } | null
      }[]
    | null
}

const firstMedium = `{
  __typename
  media {
    __typename aiGenerated url notSafeForWorkStatus
    ... on StaticImage { __typename blurHash }
    ... on AnimatedImage { __typename blurHash }
  }
}`

const exploreFeaturedSpotlightTopElementTiles = fragment`
  fragment ExploreFeaturedSpotlightTopElementTiles on Cluster {
    topElements(elementCount: 4) {
      __typename id
      ... on MediaElementTile ${firstMedium}
      ... on WebsiteElementTile ${firstMedium}
      ... on ProductElementTile ${firstMedium}
    }
  }
`

export type ExploreFeaturedSpotlightCluster = ExploreFeaturedSpotlightTopElementTiles & {
  id: string
  name: string
  slug: string
  coverImageUrl: string | null
  numberOfElements: number
  isFollowed: boolean | null
  owner: {
    id: string
    name: string | null
    username: string
    avatarUrl: string | null
    verifiedProfile: {
      id: string
      slug: string | null
      name: string | null
      avatarUrl: string | null
      coverImage: {url: string | null; hash: string | null; thumbnailUrl: string | null} | null
      brand: {id: string} | null
    } | null
  }
  cover: ExploreFeaturedSpotlightCover | null
}

const exploreFeaturedSpotlightCluster = fragment`
  fragment ExploreFeaturedSpotlightCluster on Cluster {
    __typename id name slug coverImageUrl numberOfElements
    isFollowed(userId: $followerId)
    owner {
      __typename id name username avatarUrl
      verifiedProfile {
        __typename id slug name avatarUrl
        coverImage { __typename url hash thumbnailUrl }
        brand { __typename id }
      }
    }
    cover { ...ExploreFeaturedSpotlightCover }
    ...ExploreFeaturedSpotlightTopElementTiles
  }
  ${exploreFeaturedSpotlightCover}
  ${exploreFeaturedSpotlightTopElementTiles}
`

export type ExploreFeaturedSpotlightUserPublicCluster = ExploreFeaturedSpotlightTopElementTiles & {
  id: string
  name: string
  slug: string
  coverImageUrl: string | null
  numberOfElements: number
  isFollowed: boolean | null
  cover: ExploreFeaturedSpotlightCover | null
}

const exploreFeaturedSpotlightUserPublicCluster = fragment`
  fragment ExploreFeaturedSpotlightUserPublicCluster on Cluster {
    __typename id name slug coverImageUrl numberOfElements
    isFollowed(userId: $followerId)
    cover { ...ExploreFeaturedSpotlightCover }
    ...ExploreFeaturedSpotlightTopElementTiles
  }
  ${exploreFeaturedSpotlightCover}
  ${exploreFeaturedSpotlightTopElementTiles}
`

export type ExploreFeaturedSpotlightUser = {
  id: string
  fullName: string | null
  username: string
  avatarUrl: string | null
  isVerifiedProfile: boolean | null
  verifiedProfile: {
    id: string
    slug: string | null
    isPublic: boolean
    status: string
    name: string | null
    avatarUrl: string | null
    coverImage: {url: string | null; hash: string | null; thumbnailUrl: string | null} | null
    brand: {id: string} | null
  } | null
  publicElementsCluster: ExploreFeaturedSpotlightUserPublicCluster | null
}

const exploreFeaturedSpotlightUser = fragment`
  fragment ExploreFeaturedSpotlightUser on UserPublicProfile {
    __typename id fullName username avatarUrl isVerifiedProfile
    verifiedProfile {
      __typename id slug isPublic status name avatarUrl
      coverImage { __typename url hash thumbnailUrl }
      brand { __typename id }
    }
    publicElementsCluster { ...ExploreFeaturedSpotlightUserPublicCluster }
  }
  ${exploreFeaturedSpotlightUserPublicCluster}
`

export type ExploreSpotlightItem = {
  cluster: ExploreFeaturedSpotlightCluster | null
  user: ExploreFeaturedSpotlightUser | null
}

export const exploreSpotlightItem = fragment`
  fragment ExploreSpotlightItem on ExploreSpotlight {
    __typename
    cluster { ...ExploreFeaturedSpotlightCluster }
    user { ...ExploreFeaturedSpotlightUser }
  }
  ${exploreFeaturedSpotlightCluster}
  ${exploreFeaturedSpotlightUser}
`

export const GetFeaturedSpotlightsDocument = operation<
  {explore: {featuredSpotlights: Page<ExploreSpotlightItem> | null}},
  {meta: ListMetadataInput; followerId?: string | null}
>`
  query GetFeaturedSpotlights($meta: ListMetadataInput!, $followerId: UserId) {
    explore {
      __typename
      featuredSpotlights(meta: $meta) {
        __typename
        items { ...ExploreSpotlightItem }
        meta { __typename ...ListMetadata }
      }
    }
  }
  ${exploreSpotlightItem}
  ${listMetadata}
`

export const GetCategorySpotlightsDocument = operation<
  {explore: {spotlightsByCategory: Page<ExploreSpotlightItem> | null}},
  {categoryId: string; meta: ListMetadataInput; followerId?: string | null}
>`
  query GetCategorySpotlights(
    $categoryId: CategoryId!
    $meta: ListMetadataInput!
    $followerId: UserId
  ) {
    explore {
      __typename
      spotlightsByCategory(categoryId: $categoryId, meta: $meta) {
        __typename
        items { ...ExploreSpotlightItem }
        meta { __typename ...ListMetadata }
      }
    }
  }
  ${exploreSpotlightItem}
  ${listMetadata}
`

export type SpotlightUser = {
  user: {
    id: string
    avatarUrl: string | null
    name: string | null
    fullName: string | null
    username: string
    isVerifiedProfile: boolean | null
  }
  previewElements: ElementTileDetails[]
}

export const SpotlightUsersDocument = operation<
  {spotlightUsers: Page<SpotlightUser> | null},
  {meta: ListMetadataInput; viewerId: string}
>`
  query SpotlightUsers($meta: ListMetadataInput!, $viewerId: UserId!) {
    __typename
    spotlightUsers(meta: $meta) {
      __typename
      items {
        __typename
        user { __typename id avatarUrl name fullName username isVerifiedProfile }
        previewElements { __typename ...ElementTileDetails }
      }
      meta { __typename ...ListMetadata }
    }
  }
  ${elementTileDetails}
  ${listMetadata}
`
