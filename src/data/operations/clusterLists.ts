import {fragment, operation} from './document'
import {listMetadata, type ListMetadataInput, type Page} from './paging'
import type {Cover} from './schema'

export type FollowedClustersList = Page<
  {
    id: string
    name: string
    slug: string
    coverImageUrl: string | null
    numberOfElements: number
    owner: {id: string; username: string}
    coverImage: {hash: string | null} | null
    isFollowed: boolean | null
    cover: {notSafeForWorkStatus: string | null} | null
  },
  'nextPageCursor' | 'count'
>

const followedClustersList = fragment`
  fragment FollowedClustersList on ClusterList {
    items {
      id name slug coverImageUrl numberOfElements
      owner { id username __typename }
      coverImage { hash __typename }
      isFollowed(userId: $userId)
      cover { notSafeForWorkStatus __typename }
      __typename
    }
    meta { nextPageCursor count __typename }
    __typename
  }
`

export type ProfileCluster = {
  id: string
  name: string
  cover: {
    aiGenerated: boolean | null
    notSafeForWorkStatus: string | null
    url: string | null
    blurHash: string | null
    video?: {thumbnailUrl: string | null} | null
  } | null
  description: string | null
  slug: string
  coverImageUrl: string | null
  isPinnedToUserProfile?: boolean | null
  isPrivate: boolean
  numberOfElements: number
  shareUrl: string | null
  isFollowed: boolean | null
  owner: {id: string; username: string}
  subClusters: Page<{id: string}, 'count'> | null
}

export const UserClustersDocument = operation<
  {userClusters: Page<ProfileCluster> | null},
  {
    userId: string
    pinStatusUserId: string
    includePinnedState: boolean
    meta: ListMetadataInput
    filters?: {isPrivate?: boolean} | null
    order?: 'PINNING_THEN_RECENT_CONNECTION' | null
    followerId?: string | null
  }
>`
  query UserClusters(
    $userId: UserId!
    $pinStatusUserId: UserId!
    $includePinnedState: Boolean!
    $meta: ListMetadataInput!
    $filters: UserClusterListFilters
    $order: UserProfileClusterOrder
    $followerId: UserId
  ) {
    __typename
    userClusters(userId: $userId, meta: $meta, filters: $filters, order: $order) {
      __typename
      items {
        __typename id name
        cover {
          __typename aiGenerated notSafeForWorkStatus url
          ... on StaticImage { __typename blurHash }
          ... on AnimatedImage { __typename blurHash video { __typename thumbnailUrl } }
        }
        description slug coverImageUrl
        isPinnedToUserProfile(userId: $pinStatusUserId) @include(if: $includePinnedState)
        isPrivate numberOfElements shareUrl
        isFollowed(userId: $followerId)
        owner { __typename id username }
        subClusters { __typename items { __typename id } meta { __typename count } }
      }
      meta { __typename ...ListMetadata }
    }
  }
  ${listMetadata}
`

export const SearchUserClustersDocument = operation<
  {searchClusters: Page<ProfileCluster> | null},
  {
    userId: string
    pinStatusUserId: string
    includePinnedState: boolean
    currentUserId?: string | null
    searchTerm: string
    meta: ListMetadataInput
  }
>`
  query SearchUserClusters(
    $userId: UserId!
    $pinStatusUserId: UserId!
    $includePinnedState: Boolean!
    $currentUserId: UserId
    $searchTerm: String!
    $meta: ListMetadataInput!
  ) {
    __typename
    searchClusters(searchTerm: $searchTerm, filters: {userId: $userId}, meta: $meta) {
      __typename
      items {
        __typename id name description slug coverImageUrl
        isPinnedToUserProfile(userId: $pinStatusUserId) @include(if: $includePinnedState)
        isPrivate numberOfElements shareUrl
        isFollowed(userId: $currentUserId)
        cover {
          __typename aiGenerated notSafeForWorkStatus url
          ... on StaticImage { __typename blurHash }
          ... on AnimatedImage { __typename blurHash video { __typename thumbnailUrl } }
        }
        owner { __typename id username }
        subClusters { __typename items { __typename id } meta { __typename count } }
      }
      meta { __typename ...ListMetadata }
    }
  }
  ${listMetadata}
`

export const ProfileSearchClustersDocument = operation<
  {clusters: Page<ProfileCluster, 'nextPageCursor' | 'count'> | null},
  {
    ownerId: string
    pinStatusUserId: string
    includePinnedState: boolean
    currentUserId?: string | null
    searchTerm?: string | null
    isPrivate?: boolean | null
    meta: ListMetadataInput
  }
>`
  query ProfileSearchClusters(
    $ownerId: UserId!
    $pinStatusUserId: UserId!
    $includePinnedState: Boolean!
    $currentUserId: UserId
    $searchTerm: String
    $isPrivate: Boolean
    $meta: ListMetadataInput!
  ) {
    __typename
    clusters(
      filters: {ownerId: $ownerId, isPrivate: $isPrivate, searchTerm: $searchTerm}
      meta: $meta
    ) {
      __typename
      items {
        __typename id name description slug coverImageUrl
        isPinnedToUserProfile(userId: $pinStatusUserId) @include(if: $includePinnedState)
        isPrivate numberOfElements shareUrl
        isFollowed(userId: $currentUserId)
        cover {
          __typename aiGenerated notSafeForWorkStatus url
          ... on StaticImage { __typename blurHash }
          ... on AnimatedImage { __typename blurHash video { __typename thumbnailUrl } }
        }
        owner { __typename id username }
        subClusters { __typename items { __typename id } meta { __typename count } }
      }
      meta { __typename nextPageCursor count }
    }
  }
`

export const GetFollowedClustersDocument = operation<
  {clusters: FollowedClustersList | null},
  {followerId: string; userId?: string | null; searchTerm?: string | null; meta: ListMetadataInput}
>`
  query GetFollowedClusters(
    $followerId: UserId!
    $userId: UserId
    $searchTerm: String
    $meta: ListMetadataInput!
  ) {
    __typename
    clusters(
      filters: {followerId: $followerId, isPrivate: false, searchTerm: $searchTerm}
      meta: $meta
    ) {
      ...FollowedClustersList
      __typename
    }
  }
  ${followedClustersList}
`

export type Subcluster = {
  id: string
  name: string
  numberOfElements: number
  coverImageUrl: string | null
  cover: Cover | null
  isPrivate: boolean
}

export const MoveSubclustersDocument = operation<
  {cluster: {id: string; subClusters: {items: Subcluster[]} | null} | null},
  {clusterId: string}
>`
  query MoveSubclusters($clusterId: ClusterId!) {
    __typename
    cluster(id: $clusterId) {
      __typename id
      subClusters {
        __typename
        items {
          __typename id name numberOfElements coverImageUrl
          cover {
            __typename url
            ... on AnimatedImage { __typename video { __typename thumbnailUrl } }
          }
          isPrivate
        }
      }
    }
  }
`

/** The cluster that holds what the profile shows. */
export const MovePublicElementsClusterIdDocument = operation<
  {userPublicElementsCluster: {id: string; numberOfElements: number} | null},
  {userId: string}
>`
  query MovePublicElementsClusterId($userId: UserId!) {
    __typename
    userPublicElementsCluster(userId: $userId) { __typename id numberOfElements }
  }
`
