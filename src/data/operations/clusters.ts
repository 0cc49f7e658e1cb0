import {fragment, operation} from './document'
import type {ListMetadataInput, Page} from './paging'
import type {PublicUser, VerifiedProfile} from './schema'
import {
  elementTileDetails,
  elementTileViewerPreview,
  type ElementTileDetails,
  type ElementTileViewerPreview,
} from './tiles'

const userPublicProfile = fragment`
  fragment UserPublicProfile on UserPublicProfile {
    __typename id fullName username avatarUrl
  }
`

export type ClusterToPickCover = {
  id: string
  name: string
  description: string | null
  isPrivate: boolean
  slug: string
  coverImageUrl: string | null
  coverImageElementId: string | null
}

const clusterToPickCover = fragment`
  fragment ClusterToPickCover on Cluster {
    __typename id name description isPrivate slug coverImageUrl coverImageElementId
  }
`

export type ClusterBasic = ClusterToPickCover & {
  owner: PublicUser
  ownerId: string
  isFeatured: boolean | null
  cover: {
    notSafeForWorkStatus: string | null
    url: string | null
    blurHash: string | null
    video?: {url: string | null; thumbnailUrl: string | null} | null
  } | null
}

const clusterBasic = fragment`
  fragment ClusterBasic on Cluster {
    __typename id name description slug
    owner { __typename ...UserPublicProfile }
    isPrivate ownerId coverImageElementId coverImageUrl isFeatured
    cover {
      __typename notSafeForWorkStatus url blurHash
      ... on AnimatedImage { __typename video { __typename url thumbnailUrl } }
    }
    ...ClusterToPickCover
  }
  ${userPublicProfile}
  ${clusterToPickCover}
`

export type ClusterDetailsSharedFields = {
  id: string
  name: string
  description: string | null
  numberOfElements: number
  isPrivate: boolean
  collaboratorsCount: number
  isVisible: boolean | null
  isFollowed: boolean | null
  isCollaborator: boolean | null
  followersCount: number
  shareUrl: string | null
  coverImageUrl: string | null
  cover: {url: string | null; blurHash: string | null} | null
  owner: {
    id: string
    username: string
    avatarUrl: string | null
    verifiedProfile: Omit<VerifiedProfile, 'id'> | null
  }
  parentCluster: {id: string; name: string; isPrivate: boolean} | null
}

const clusterDetailsSharedFields = fragment`
  fragment ClusterDetailsSharedFields on Cluster {
    __typename id name description numberOfElements isPrivate collaboratorsCount
    isVisible(userId: $userId)
    isFollowed(userId: $userId)
    isCollaborator(userId: $userId)
    followersCount shareUrl coverImageUrl
    cover { __typename url blurHash }
    owner {
      __typename id username avatarUrl
      verifiedProfile { __typename slug name avatarUrl brand { __typename id } }
    }
    parentCluster { __typename id name isPrivate }
  }
`

export type CollaboratorDetails = {
  userId: string
  isOwner: boolean
  status: string
  numberOfElements: number
  collaboratorPublicProfile: {
    id: string
    fullName: string | null
    username: string
    avatarUrl: string | null
    isFollowed: boolean | null
    verifiedProfile: Omit<VerifiedProfile, 'id'> | null
  } | null
}

const collaboratorDetails = fragment`
  fragment CollaboratorDetails on Collaborator {
    __typename userId isOwner status numberOfElements
    collaboratorPublicProfile {
      __typename id fullName username avatarUrl
      isFollowed(followerId: $userId)
      verifiedProfile { __typename slug name avatarUrl brand { __typename id } }
    }
  }
`

export type Collaborators = {items: CollaboratorDetails[]}

export type ClusterDetails = ClusterBasic &
  ClusterDetailsSharedFields & {
    collaborators: Collaborators
    subClusters: {items: (ClusterDetailsSharedFields & {collaborators: Collaborators})[]} | null
  }

export const ClusterDetailsDocument = operation<
  {cluster: ClusterDetails | null},
  {id: string; userId?: string | null}
>`
  query ClusterDetails($id: ClusterId!, $userId: UserId) {
    __typename
    cluster(id: $id) {
      __typename
      ...ClusterBasic
      ...ClusterDetailsSharedFields
      collaborators { __typename items { __typename ...CollaboratorDetails } }
      subClusters {
        __typename
        items {
          __typename
          ...ClusterDetailsSharedFields
          collaborators(meta: {pageSize: 2}) {
            items { __typename ...CollaboratorDetails }
            __typename
          }
        }
      }
    }
  }
  ${clusterBasic}
  ${clusterDetailsSharedFields}
  ${collaboratorDetails}
`

export const GetClusterElementsUserDocument = operation<
  {elements: Page<{element: ElementTileDetails}, 'nextPageCursor' | 'count'> | null},
  {clusterId?: string | null; meta: ListMetadataInput; viewerId: string}
>`
  query GetClusterElementsUser(
    $clusterId: ClusterId
    $meta: ListMetadataInput!
    $viewerId: UserId!
  ) {
    __typename
    elements: clusterConnections(clusterId: $clusterId, meta: $meta) {
      items { element { ...ElementTileDetails __typename } __typename }
      meta { nextPageCursor count __typename }
      __typename
    }
  }
  ${elementTileDetails}
`

export const SimilarElementsForClusterDocument = operation<
  {
    clusterRecommendations: {
      elementsV2: Page<ElementTileViewerPreview, 'nextPageCursor' | 'count'> | null
    } | null
  },
  {clusterId: string; viewerId?: string | null}
>`
  query SimilarElementsForCluster($clusterId: ClusterId!, $viewerId: UserId) {
    __typename
    clusterRecommendations(clusterId: $clusterId) {
      __typename
      elementsV2 {
        __typename
        items { __typename ...ElementTileViewerPreview }
        meta { __typename nextPageCursor count }
      }
    }
  }
  ${elementTileViewerPreview}
`
