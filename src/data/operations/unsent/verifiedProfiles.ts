import {fragment, operation} from '../document'
import {listMetadata, type ListMetadataInput, type Page} from '../paging'
import type {SocialLinks} from '../profiles'
import type {Price} from '../schema'
import {feedElementTile, type FeedElementTile} from '../tiles'
import {verifiedProfileSummary, type VerifiedProfileSummary} from './brands'

export type PartnerProfileElementTile = FeedElementTile & {
  createdAt: string
  hasIllegalReports: boolean
  isFeatured: boolean | null
  originalClusterId: string | null
  ownerId: string | null
  processingState: string | null
  source: {
    url: string | null
    isEditable: boolean | null
    isPublicDomain: boolean | null
    author: {
      username: string
      fullName: string | null
      profileUrl: string | null
      avatarUrl: string | null
    } | null
  } | null
  userContext?: {
    isDisliked: boolean | null
    isPublicElement: boolean | null
    connections: {meta: {count: number}}
  } | null
  productPrice?: Price | null
  productBrand?: string | null
  productTitle?: string | null
  productDescription?: string | null
  websiteTitle?: string | null
  websiteDescription?: string | null
}

const partnerProfileElementTile = fragment`
  fragment PartnerProfileElementTile on ElementTile {
    __typename
    ...FeedElementTile
    contentAccessibility createdAt hasIllegalReports isFeatured isReadyToShow originalClusterId
    ownerId processingState shareUrl
    source {
      __typename url isEditable isPublicDomain
      author { __typename username fullName profileUrl avatarUrl }
    }
    userContext(userId: $viewerId) @include(if: $isLoggedIn) {
      __typename isDisliked isPublicElement
      connections { __typename meta { __typename count } }
    }
    ... on ProductElementTile {
      __typename
      productPrice: price { __typename value currency }
      productBrand: brand productTitle: name productDescription: description
    }
    ... on WebsiteElementTile { __typename websiteTitle: title websiteDescription: description }
  }
  ${feedElementTile}
`

const verifiedProfileElementTile = fragment`
  fragment VerifiedProfileElementTile on ElementTile { __typename ...FeedElementTile }
  ${feedElementTile}
`

export type VerifiedProfileElementAttribution = {
  verifiedProfile: VerifiedProfileSummary | null
  verifiedProfileSourceCluster: {
    id: string
    name: string
    numberOfElements: number
    owner: {id: string}
    coverImageUrl: string | null
    cover: {url: string | null} | null
  } | null
}

const verifiedProfileElementAttribution = fragment`
  fragment VerifiedProfileElementAttribution on ElementView {
    __typename
    verifiedProfile { __typename ...VerifiedProfileSummary }
    verifiedProfileSourceCluster {
      __typename id name numberOfElements
      owner { __typename id }
      coverImageUrl
      cover { __typename url }
    }
  }
  ${verifiedProfileSummary}
`

export type VerifiedProfileFeaturedCluster = {
  id: string
  name: string
  numberOfElements: number
  coverImageUrl: string | null
  cover: {url: string | null} | null
}

const verifiedProfileFeaturedCluster = fragment`
  fragment VerifiedProfileFeaturedCluster on Cluster {
    __typename id name numberOfElements coverImageUrl
    cover { __typename url }
  }
`

export const VerifiedProfileScreenDocument = operation<
  {
    user: {
      id: string
      avatarUrl: string | null
      name: string | null
      username: string
      isFollowed: boolean | null
      bio: string | null
      websiteUrl: string | null
      socialLinks: SocialLinks | null
      verifiedProfile: VerifiedProfileSummary | null
    } | null
  },
  {userId?: string | null; slug?: string | null; currentUserId?: string | null}
>`
  query VerifiedProfileScreen($userId: UserId, $slug: String, $currentUserId: UserId) {
    __typename
    user(id: $userId, username: $slug) {
      __typename id avatarUrl name username
      isFollowed(followerId: $currentUserId)
      bio websiteUrl
      socialLinks {
        __typename instagram instagramUrl twitter twitterUrl tikTok tiktokUrl spotify wechat
        facebook telegram qq dovi
      }
      verifiedProfile { __typename ...VerifiedProfileSummary }
    }
  }
  ${verifiedProfileSummary}
`

export const VerifiedProfilePopularElementsDocument = operation<
  {
    user: {
      id: string
      verifiedProfile: {id: string; popularElements: Page<FeedElementTile> | null} | null
    } | null
  },
  {userId?: string | null; slug?: string | null; meta: ListMetadataInput}
>`
  query VerifiedProfilePopularElements(
    $userId: UserId
    $slug: String
    $meta: ListMetadataInput!
  ) {
    __typename
    user(id: $userId, username: $slug) {
      __typename id
      verifiedProfile {
        __typename id
        popularElements(meta: $meta) {
          __typename
          items { __typename ...VerifiedProfileElementTile }
          meta { __typename ...ListMetadata }
        }
      }
    }
  }
  ${verifiedProfileElementTile}
  ${listMetadata}
`

export const VerifiedProfileRecentClustersDocument = operation<
  {recentClusters: {items: VerifiedProfileFeaturedCluster[]} | null},
  {brandUserId: string; recentClustersFilters?: {isPrivate?: boolean} | null}
>`
  query VerifiedProfileRecentClusters(
    $brandUserId: UserId!
    $recentClustersFilters: UserClusterListFilters
  ) {
    __typename
    recentClusters: userClusters(
      userId: $brandUserId
      meta: {pageSize: 3}
      order: PINNING_THEN_RECENT_CONNECTION
      filters: $recentClustersFilters
    ) {
      __typename
      items { __typename ...VerifiedProfileFeaturedCluster }
    }
  }
  ${verifiedProfileFeaturedCluster}
`

export const PartnerProfileElementsDocument = operation<
  {
    user: {
      id: string
      verifiedProfile: {id: string; elements: Page<PartnerProfileElementTile> | null} | null
    } | null
  },
  {username: string; meta: ListMetadataInput; viewerId?: string | null; isLoggedIn: boolean}
>`
  query PartnerProfileElements(
    $username: String!
    $meta: ListMetadataInput!
    $viewerId: UserId
    $isLoggedIn: Boolean!
  ) {
    __typename
    user(username: $username) {
      __typename id
      verifiedProfile {
        __typename id
        elements(meta: $meta) {
          __typename
          items { __typename ...PartnerProfileElementTile }
          meta { __typename ...ListMetadata }
        }
      }
    }
  }
  ${partnerProfileElementTile}
  ${listMetadata}
`

export const ElementVerifiedProfileAttributionDocument = operation<
  {elementView: VerifiedProfileElementAttribution | null},
  {id: string}
>`
  query ElementVerifiedProfileAttribution($id: ElementId!) {
    __typename
    elementView(elementId: $id) { __typename ...VerifiedProfileElementAttribution }
  }
  ${verifiedProfileElementAttribution}
`
