import {operation} from './document'
import type {Success} from './schema'

export const CreateClusterDocument = operation<
  {cluster: {create: {id: string; name: string; isPrivate: boolean; coverImageUrl: string | null}}},
  {input: {userId: string; name: string; isPrivate: boolean; parentClusterId: string | null}}
>`
  mutation CreateCluster($input: CreateClusterInput!) {
    __typename
    cluster { __typename create(input: $input) { __typename id name isPrivate coverImageUrl } }
  }
`

export type EditClusterInput = {
  id: string
  name?: string
  description?: string
  isPrivate?: boolean
  coverImageUrl?: string
  coverUploadId?: string
}

export const EditClusterDocument = operation<
  {
    cluster: {
      edit: {
        id: string
        name: string
        description: string | null
        isPrivate: boolean
        coverImageUrl: string | null
        cover: {url: string | null; blurHash: string | null} | null
      }
    }
  },
  {input: EditClusterInput}
>`
  mutation EditCluster($input: EditClusterInput!) {
    __typename
    cluster {
      __typename
      edit(input: $input) {
        __typename id name description isPrivate coverImageUrl
        cover { __typename url blurHash }
      }
    }
  }
`

export const DeleteClustersDocument = operation<
  {cluster: {delete: Success}},
  {input: {clusterIds: string[]; userId: string}}
>`
  mutation DeleteClusters($input: DeleteClustersInput!) {
    cluster { delete(input: $input) { success } }
  }
`

export const DetachClusterFromParentDocument = operation<
  {cluster: {detachFromParent: Success}},
  {input: {clusterId: string; userId: string}}
>`
  mutation DetachClusterFromParent($input: DetachFromParentInput!) {
    cluster { detachFromParent(input: $input) { success } }
  }
`

export const ReorderClusterElementDocument = operation<
  {cluster: {reorderElement: Success}},
  {input: {clusterId: string; elementId: string; insertAfterElementId: string | null}}
>`
  mutation ReorderClusterElement($input: ReorderClusterElementInput!) {
    cluster { reorderElement(input: $input) { success } }
  }
`

export const FollowClusterDocument = operation<
  {cluster: {follow: Success}},
  {input: {clusterId: string; userId: string}}
>`
  mutation FollowCluster($input: FollowClusterInput!) {
    __typename
    cluster { __typename follow(input: $input) { __typename success } }
  }
`

export const UnfollowClusterDocument = operation<
  {cluster: {unfollow: Success}},
  {input: {clusterId: string; userId: string}}
>`
  mutation UnfollowCluster($input: UnfollowClusterInput!) {
    __typename
    cluster { __typename unfollow(input: $input) { __typename success } }
  }
`

export const PinClusterToProfileDocument = operation<
  {userProfile: {pinCluster: Success}},
  {input: {clusterId: string; userId: string}}
>`
  mutation PinClusterToProfile($input: PinClusterToUserProfileInput!) {
    __typename
    userProfile { __typename pinCluster(input: $input) { __typename success } }
  }
`

export const UnpinClusterFromProfileDocument = operation<
  {userProfile: {unpinCluster: Success}},
  {input: {clusterId: string; userId: string}}
>`
  mutation UnpinClusterFromProfile($input: UnpinClusterFromUserProfileInput!) {
    __typename
    userProfile { __typename unpinCluster(input: $input) { __typename success } }
  }
`
