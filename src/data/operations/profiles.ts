import {fragment, operation} from './document'
import {listMetadata, type ListMetadataInput, type Page} from './paging'
import type {ElementOrder, VerifiedProfile} from './schema'
import {
  elementTileDetails,
  feedElementTile,
  type ElementTileDetails,
  type FeedElementTile,
} from './tiles'

export type SocialLinks = {
  instagram: string | null
  instagramUrl: string | null
  twitter: string | null
  twitterUrl: string | null
  tikTok: string | null
  tiktokUrl: string | null
  spotify: string | null
  wechat: string | null
  facebook: string | null
  telegram: string | null
  qq: string | null
  dovi: string | null
}

export type PublicProfileDetails = {
  id: string
  avatarUrl: string | null
  name: string | null
  username: string
  bio: string | null
  websiteUrl: string | null
  socialLinks: SocialLinks | null
  isFollowed: boolean | null
  isBlockedByUser: boolean | null
  statistics: {
    numberOfElements: number
    numberOfClusters: number
    numberOfFollowedClusters: number
    numberOfFollowers: number
    numberOfFollowing: number
  } | null
  verifiedProfile: Omit<VerifiedProfile, 'id'> | null
}

const publicProfileDetails = fragment`
  fragment PublicProfileDetails on UserPublicProfile {
    __typename id avatarUrl name username bio websiteUrl
    socialLinks {
      __typename instagram instagramUrl spotify tikTok tiktokUrl twitter twitterUrl wechat
      facebook telegram qq dovi
    }
    isFollowed(followerId: $currentUserId)
    isBlockedByUser(userId: $currentUserId)
    statistics {
      __typename numberOfElements numberOfClusters numberOfFollowedClusters numberOfFollowers
      numberOfFollowing
    }
    verifiedProfile { __typename slug name avatarUrl brand { __typename id } }
  }
`

export const GetUserProfileDocument = operation<
  {user: PublicProfileDetails | null},
  {userId: string; currentUserId?: string | null}
>`
  query GetUserProfile($userId: UserId!, $currentUserId: UserId) {
    __typename
    user(id: $userId) { __typename ...PublicProfileDetails }
  }
  ${publicProfileDetails}
`

export const UserProfileCoverDocument = operation<
  {user: {id: string; coverImageUrl: string | null; coverElement: FeedElementTile | null} | null},
  {id: string}
>`
  query UserProfileCover($id: UserId!) {
    __typename
    user(id: $id) { __typename id coverImageUrl coverElement { __typename ...FeedElementTile } }
  }
  ${feedElementTile}
`

export const UserPublicElementsDocument = operation<
  {userPublicElements: Page<ElementTileDetails> | null},
  {userId: string; meta: ListMetadataInput; viewerId: string}
>`
  query UserPublicElements($userId: UserId!, $meta: ListMetadataInput!, $viewerId: UserId!) {
    __typename
    userPublicElements(userId: $userId, meta: $meta) {
      __typename
      items { __typename ...ElementTileDetails }
      meta { __typename ...ListMetadata }
    }
  }
  ${elementTileDetails}
  ${listMetadata}
`

export const UserProfileElementsDocument = operation<
  {userPublicElements: Page<ElementTileDetails> | null},
  {userId: string; meta: ListMetadataInput; viewerId: string; origin?: 'WORKS' | 'SAVED' | null}
>`
  query UserProfileElements(
    $userId: UserId!
    $meta: ListMetadataInput!
    $viewerId: UserId!
    $origin: ProfileElementOrigin
  ) {
    __typename
    userPublicElements(userId: $userId, meta: $meta, origin: $origin) {
      __typename
      items { __typename ...ElementTileDetails }
      meta { __typename ...ListMetadata }
    }
  }
  ${elementTileDetails}
  ${listMetadata}
`

export const GetAllElementsUserDocument = operation<
  {allElements: Page<ElementTileDetails> | null},
  {
    userId: string
    meta: ListMetadataInput
    order?: ElementOrder | null
    filters?: object | null
    viewerId: string
  }
>`
  query GetAllElementsUser(
    $userId: UserId!
    $meta: ListMetadataInput!
    $order: ElementOrder
    $filters: AllElementsFilters
    $viewerId: UserId!
  ) {
    __typename
    allElements: allElementsV2(userId: $userId, meta: $meta, order: $order, filters: $filters) {
      items { ...ElementTileDetails __typename }
      meta { __typename ...ListMetadata }
      __typename
    }
  }
  ${elementTileDetails}
  ${listMetadata}
`

export const MyViewHistoryDocument = operation<
  {myViewHistory: Page<ElementTileDetails> | null},
  {meta: ListMetadataInput; viewerId: string}
>`
  query MyViewHistory($meta: ListMetadataInput!, $viewerId: UserId!) {
    myViewHistory(meta: $meta) {
      __typename
      items { __typename ...ElementTileDetails }
      meta { __typename ...ListMetadata }
    }
  }
  ${elementTileDetails}
  ${listMetadata}
`

export const MyDownloadHistoryDocument = operation<
  {myDownloadHistory: Page<ElementTileDetails> | null},
  {meta: ListMetadataInput; viewerId: string}
>`
  query MyDownloadHistory($meta: ListMetadataInput!, $viewerId: UserId!) {
    myDownloadHistory(meta: $meta) {
      __typename
      items { __typename ...ElementTileDetails }
      meta { __typename ...ListMetadata }
    }
  }
  ${elementTileDetails}
  ${listMetadata}
`
