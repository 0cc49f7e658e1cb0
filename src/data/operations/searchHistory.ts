import {fragment, operation} from './document'
import type {ConcreteType} from './possibleTypes'
import type {Success, VerifiedProfile} from './schema'

export type SearchStoredImage = {
  aiGenerated: boolean | null
  notSafeForWorkStatus: string | null
  url: string | null
  width: number | null
  height: number | null
  blurHash: string | null
  video?: {thumbnailUrl: string | null} | null
}

const searchStoredImage = fragment`
  fragment SearchStoredImage on StoredImage {
    __typename aiGenerated notSafeForWorkStatus url width height blurHash
    ... on AnimatedImage { __typename video { __typename thumbnailUrl } }
  }
`

export type SearchHistoryCluster = {
  id: string
  name: string
  slug: string
  coverImageUrl: string | null
  isPrivate: boolean
  numberOfElements: number
  shareUrl: string | null
  isFollowed: boolean | null
  owner: {
    id: string
    name: string | null
    username: string
    avatarUrl: string | null
    verifiedProfile: VerifiedProfile | null
  }
  cover: SearchStoredImage | null
}

const searchHistoryCluster = fragment`
  fragment SearchHistoryCluster on Cluster {
    __typename id name slug coverImageUrl isPrivate numberOfElements shareUrl
    isFollowed(userId: $ownerId)
    owner {
      __typename id name username avatarUrl
      verifiedProfile { __typename id slug name avatarUrl brand { __typename id } }
    }
    cover { __typename ...SearchStoredImage }
  }
  ${searchStoredImage}
`

export type SearchHistoryUser = {
  id: string
  name: string | null
  username: string
  avatarUrl: string | null
  verifiedProfile: VerifiedProfile | null
}

const searchHistoryUser = fragment`
  fragment SearchHistoryUser on UserPublicProfile {
    __typename id name username avatarUrl
    verifiedProfile { __typename id slug name avatarUrl brand { __typename id } }
  }
`

export type SearchHistoryEntry = {
  __typename: ConcreteType<'GlobalSearchHistoryEntry'>
  searchTerm?: string
  clusterId?: string
  cluster?: SearchHistoryCluster | null
  userId?: string
  user?: SearchHistoryUser | null
}

export const SearchGlobalSearchHistoryDocument = operation<
  {globalSearchHistory: {entries: SearchHistoryEntry[]} | null},
  {ownerId: string}
>`
  query SearchGlobalSearchHistory($ownerId: UserId!) {
    __typename
    globalSearchHistory(ownerId: $ownerId) {
      __typename
      entries {
        __typename
        ... on SearchTermGlobalSearchHistoryEntry { __typename searchTerm }
        ... on VisitedClusterGlobalSearchHistoryEntry {
          __typename clusterId
          cluster { __typename ...SearchHistoryCluster }
        }
        ... on VisitedUserGlobalSearchHistoryEntry {
          __typename userId
          user { __typename ...SearchHistoryUser }
        }
      }
    }
  }
  ${searchHistoryCluster}
  ${searchHistoryUser}
`

export const RememberGlobalSearchHistorySearchTermDocument = operation<
  {globalSearchHistory: {rememberSearchTerm: Success}},
  {ownerId: string; searchTerm: string}
>`
  mutation RememberGlobalSearchHistorySearchTerm($ownerId: UserId!, $searchTerm: String!) {
    __typename
    globalSearchHistory {
      __typename
      rememberSearchTerm(input: {ownerId: $ownerId, searchTerm: $searchTerm}) {
        __typename success
      }
    }
  }
`

export const SearchRememberGlobalSearchHistoryVisitedClusterDocument = operation<
  {globalSearchHistory: {rememberVisitedCluster: Success}},
  {ownerId: string; clusterId: string}
>`
  mutation SearchRememberGlobalSearchHistoryVisitedCluster(
    $ownerId: UserId!
    $clusterId: ClusterId!
  ) {
    __typename
    globalSearchHistory {
      __typename
      rememberVisitedCluster(input: {ownerId: $ownerId, clusterId: $clusterId}) {
        __typename success
      }
    }
  }
`

export const RememberGlobalSearchHistoryVisitedUserDocument = operation<
  {globalSearchHistory: {rememberVisitedUser: Success}},
  {ownerId: string; userId: string}
>`
  mutation RememberGlobalSearchHistoryVisitedUser($ownerId: UserId!, $userId: UserId!) {
    __typename
    globalSearchHistory {
      __typename
      rememberVisitedUser(input: {ownerId: $ownerId, userId: $userId}) { __typename success }
    }
  }
`

export const ForgetGlobalSearchHistorySearchTermDocument = operation<
  {globalSearchHistory: {forgetSearchTerm: Success}},
  {ownerId: string; searchTerm: string}
>`
  mutation ForgetGlobalSearchHistorySearchTerm($ownerId: UserId!, $searchTerm: String!) {
    __typename
    globalSearchHistory {
      __typename
      forgetSearchTerm(input: {ownerId: $ownerId, searchTerm: $searchTerm}) {
        __typename success
      }
    }
  }
`

export const SearchForgetGlobalSearchHistoryVisitedClusterDocument = operation<
  {globalSearchHistory: {forgetVisitedCluster: Success}},
  {ownerId: string; clusterId: string}
>`
  mutation SearchForgetGlobalSearchHistoryVisitedCluster(
    $ownerId: UserId!
    $clusterId: ClusterId!
  ) {
    __typename
    globalSearchHistory {
      __typename
      forgetVisitedCluster(input: {ownerId: $ownerId, clusterId: $clusterId}) {
        __typename success
      }
    }
  }
`

export const ForgetGlobalSearchHistoryVisitedUserDocument = operation<
  {globalSearchHistory: {forgetVisitedUser: Success}},
  {ownerId: string; userId: string}
>`
  mutation ForgetGlobalSearchHistoryVisitedUser($ownerId: UserId!, $userId: UserId!) {
    __typename
    globalSearchHistory {
      __typename
      forgetVisitedUser(input: {ownerId: $ownerId, userId: $userId}) { __typename success }
    }
  }
`

export const ForgetAllGlobalSearchHistoryDocument = operation<
  {globalSearchHistory: {forgetAll: Success}},
  {ownerId: string}
>`
  mutation ForgetAllGlobalSearchHistory($ownerId: UserId!) {
    __typename
    globalSearchHistory {
      __typename
      forgetAll(input: {ownerId: $ownerId}) { __typename success }
    }
  }
`
