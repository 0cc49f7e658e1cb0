import {fragment, operation} from './document'
import {listMetadata, type ListMetadata, type ListMetadataInput, type Page} from './paging'
import type {ElementContentType, ElementOrder, SearchOrigin, VerifiedProfile} from './schema'
import {elementTileViewerPreview, type ElementTileViewerPreview} from './tiles'

export type SearchStarterCoverImage = {
  url: string | null
  width: number | null
  height: number | null
  aspectRatio: number | null
}

const searchStarterCoverImage = fragment`
  fragment SearchStarterCoverImage on Image { __typename url width height aspectRatio }
`

export type SearchStarterTopicCluster = {
  id: string
  name: string
  slug: string
  coverImageUrl: string | null
}

const searchStarterTopicCluster = fragment`
  fragment SearchStarterTopicCluster on Cluster { __typename id name slug coverImageUrl }
`

export const SearchGlobalElementTilesDocument = operation<
  {
    searchElements: {
      results: {slateId: string | null; block: string | null; element: ElementTileViewerPreview}[]
      meta: ListMetadata
    } | null
  },
  {
    searchTerm: string
    origin?: SearchOrigin | null
    meta: ListMetadataInput
    searchColor?: string | null
    contentType?: ElementContentType | null
    order?: ElementOrder | null
    searchUserId?: string | null
    followerId?: string | null
    viewerId: string
  }
>`
  query SearchGlobalElementTiles(
    $searchTerm: String!
    $origin: SearchOrigin
    $meta: ListMetadataInput!
    $searchColor: String
    $contentType: ElementContentTypeFilter
    $order: ElementOrder
    $searchUserId: UserId
    $followerId: UserId
    $viewerId: UserId!
  ) {
    __typename
    searchElements(
      searchTerm: $searchTerm
      searchOrigin: $origin
      meta: $meta
      order: $order
      filters: {
        color: $searchColor
        contentType: $contentType
        userId: $searchUserId
        followerId: $followerId
      }
    ) {
      __typename
      results {
        __typename slateId block
        element {
          __typename
          ...ElementTileViewerPreview
          ... on ProductElementTile { __typename name }
        }
      }
      meta { __typename ...ListMetadata }
    }
  }
  ${elementTileViewerPreview}
  ${listMetadata}
`

export type FoundElements = {
  results: {slateId: string | null; element: ElementTileViewerPreview}[]
  meta: ListMetadata
}

export const SearchProfileElementTilesDocument = operation<
  {searchElements: FoundElements | null},
  {
    searchTerm: string
    meta: ListMetadataInput
    contentType?: ElementContentType | null
    order?: ElementOrder | null
    userId: string
    viewerId: string
  }
>`
  query SearchProfileElementTiles(
    $searchTerm: String!
    $meta: ListMetadataInput!
    $contentType: ElementContentTypeFilter
    $order: ElementOrder
    $userId: UserId!
    $viewerId: UserId!
  ) {
    __typename
    searchElements(
      searchTerm: $searchTerm
      meta: $meta
      order: $order
      filters: {contentType: $contentType, userId: $userId}
    ) {
      __typename
      results {
        __typename slateId
        element {
          __typename
          ...ElementTileViewerPreview
          ... on ProductElementTile { __typename name }
        }
      }
      meta { __typename ...ListMetadata }
    }
  }
  ${elementTileViewerPreview}
  ${listMetadata}
`

export const SearchClusterElementsDocument = operation<
  {searchElements: FoundElements | null},
  {clusterId: string; searchTerm: string; meta: ListMetadataInput; viewerId: string}
>`
  query SearchClusterElements(
    $clusterId: ClusterId!
    $searchTerm: String!
    $meta: ListMetadataInput!
    $viewerId: UserId!
  ) {
    __typename
    searchElements(searchTerm: $searchTerm, meta: $meta, filters: {clusterId: $clusterId}) {
      __typename
      results { __typename slateId element { __typename ...ElementTileViewerPreview } }
      meta { __typename ...ListMetadata }
    }
  }
  ${elementTileViewerPreview}
  ${listMetadata}
`

export type FoundCluster = {
  id: string
  name: string
  cover: {
    aiGenerated: boolean | null
    notSafeForWorkStatus: string | null
    url: string | null
    width: number | null
    height: number | null
    blurHash: string | null
    video?: {thumbnailUrl: string | null} | null
  } | null
  description: string | null
  slug: string
  coverImageUrl: string | null
  isPrivate: boolean
  numberOfElements: number
  shareUrl: string | null
  isFollowed: boolean | null
  owner: {id: string; username: string; avatarUrl: string | null}
}

export const SearchClustersDocument = operation<
  {searchClusters: Page<FoundCluster> | null},
  {searchTerm: string; meta: ListMetadataInput; followerId?: string | null}
>`
  query SearchClusters($searchTerm: String!, $meta: ListMetadataInput!, $followerId: UserId) {
    __typename
    searchClusters(searchTerm: $searchTerm, meta: $meta) {
      __typename
      items {
        __typename id name
        cover {
          __typename aiGenerated notSafeForWorkStatus url width height blurHash
          ... on AnimatedImage { __typename video { __typename thumbnailUrl } }
        }
        description slug coverImageUrl isPrivate numberOfElements shareUrl
        isFollowed(userId: $followerId)
        owner { __typename id username avatarUrl }
      }
      meta { __typename ...ListMetadata }
    }
  }
  ${listMetadata}
`

export type FoundUser = {
  id: string
  name: string | null
  username: string
  avatarUrl: string | null
  isVerifiedProfile: boolean | null
  verifiedProfile: {slug: string | null; brand: {id: string} | null} | null
}

export const SearchUsersDocument = operation<
  {search: {users: Page<FoundUser>}},
  {searchTerm: string; meta: ListMetadataInput; userId?: string | null}
>`
  query SearchUsers($searchTerm: String!, $meta: ListMetadataInput!, $userId: UserId) {
    __typename
    search(searchTerm: $searchTerm) {
      __typename
      users(meta: $meta, filters: {userId: $userId}) {
        __typename
        items {
          __typename id name username avatarUrl isVerifiedProfile
          verifiedProfile { __typename slug brand { __typename id } }
        }
        meta { __typename ...ListMetadata }
      }
    }
  }
  ${listMetadata}
`

export type SearchStarter = {
  id: string
  coverImage: SearchStarterCoverImage | null
  primaryText: string
  secondaryText: string | null
  searchTerm: string
  topicClusterId: string | null
  topicCluster: SearchStarterTopicCluster | null
}

export const SearchStartersDocument = operation<
  {searches: {searchStarters: SearchStarter[]}},
  {count?: number | null; userId: string}
>`
  query SearchStarters($count: Int, $userId: UserId!) {
    __typename
    searches {
      __typename
      searchStarters(count: $count, userId: $userId) {
        __typename id
        coverImage { __typename ...SearchStarterCoverImage }
        primaryText secondaryText searchTerm topicClusterId
        topicCluster { __typename ...SearchStarterTopicCluster }
      }
    }
  }
  ${searchStarterCoverImage}
  ${searchStarterTopicCluster}
`

export type TypeaheadUser = {
  id: string
  name: string | null
  username: string
  avatarUrl: string | null
  isVerifiedProfile: boolean | null
  verifiedProfile: Omit<VerifiedProfile, 'id'> | null
}

export const SearchAutocompleteDocument = operation<
  {
    search: {
      autocompleteSuggestions: {items: {searchTerm: string}[]}
      users: {items: TypeaheadUser[]}
    }
  },
  {searchTerm: string; meta: ListMetadataInput; userId?: string | null}
>`
  query SearchAutocomplete($searchTerm: String!, $meta: ListMetadataInput!, $userId: UserId) {
    __typename
    search(searchTerm: $searchTerm) {
      __typename
      autocompleteSuggestions { __typename items { __typename searchTerm } }
      users(meta: $meta, filters: {userId: $userId}) {
        __typename
        items {
          __typename id name username avatarUrl isVerifiedProfile
          verifiedProfile { __typename slug name avatarUrl brand { __typename id } }
        }
      }
    }
  }
`

export const GlobalSearchTypeaheadClustersDocument = operation<
  {searchClusters: Page<FoundCluster> | null},
  {searchTerm: string; meta: ListMetadataInput; userId?: string | null}
>`
  query GlobalSearchTypeaheadClusters(
    $searchTerm: String!
    $meta: ListMetadataInput!
    $userId: UserId
  ) {
    __typename
    searchClusters(searchTerm: $searchTerm, filters: {userId: $userId}, meta: $meta) {
      __typename
      items {
        __typename id name
        cover {
          __typename aiGenerated notSafeForWorkStatus url width height blurHash
          ... on AnimatedImage { __typename video { __typename thumbnailUrl } }
        }
        description slug coverImageUrl isPrivate numberOfElements shareUrl
        isFollowed(userId: $userId)
        owner { __typename id username avatarUrl }
      }
      meta { __typename ...ListMetadata }
    }
  }
  ${listMetadata}
`
