import {operation} from './document'
import type {ListMetadataInput, Page} from './paging'
import type {Cover, VerifiedProfile} from './schema'

export type ConnectedCluster = {
  id: string
  name: string
  numberOfElements: number
  isFollowed: boolean | null
  coverImageUrl: string | null
  coverImage: {hash: string | null} | null
  cover: Cover | null
  owner: {id: string; username: string; verifiedProfile: VerifiedProfile | null}
}

export const ElementConnectionClustersDocument = operation<
  {
    elementTopConnections: Page<
      {cluster: ConnectedCluster | null},
      'nextPageCursor' | 'count'
    > | null
  },
  {elementId: string; userId?: string | null; meta: ListMetadataInput}
>`
  query ElementConnectionClusters(
    $elementId: ElementId!
    $userId: UserId
    $meta: ListMetadataInput!
  ) {
    __typename
    elementTopConnections(elementId: $elementId, userId: $userId, meta: $meta) {
      __typename
      items {
        __typename
        cluster {
          __typename id name numberOfElements
          isFollowed(userId: $userId)
          coverImageUrl
          coverImage { __typename hash }
          cover {
            __typename url
            ... on AnimatedImage { __typename video { __typename thumbnailUrl } }
          }
          owner {
            __typename id username
            verifiedProfile { __typename id slug name avatarUrl brand { __typename id } }
          }
        }
      }
      meta { __typename nextPageCursor count }
    }
  }
`

export type ConnectedProfile = {
  id: string
  fullName: string | null
  username: string
  avatarUrl: string | null
  verifiedProfile: VerifiedProfile | null
  isFollowed: boolean | null
  statistics: {numberOfElements: number} | null
}

export const ElementConnectionProfilesDocument = operation<
  {elementTopUsers: Page<ConnectedProfile, 'nextPageCursor' | 'count'> | null},
  {elementId: string; userId?: string | null; meta: ListMetadataInput}
>`
  query ElementConnectionProfiles(
    $elementId: ElementId!
    $userId: UserId
    $meta: ListMetadataInput!
  ) {
    __typename
    elementTopUsers(elementId: $elementId, userId: $userId, meta: $meta) {
      __typename
      items {
        __typename id fullName username avatarUrl
        verifiedProfile { __typename id slug name avatarUrl brand { __typename id } }
        isFollowed(followerId: $userId)
        statistics { __typename numberOfElements }
      }
      meta { __typename nextPageCursor count }
    }
  }
`
