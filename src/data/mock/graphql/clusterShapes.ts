import type {
  ClusterDetailsInfo,
  ClusterSummary,
  Subcluster,
} from '@/data/repositories/records/clusters'
import {isClusterFollowed} from '../clusters/clusterDetails'
import {mockProfileDetails} from '../profiles/profiles'
import {coverShape} from './elementShapes'
import {imageUrlOf} from './imageUrlOf'

type ClusterRow = ClusterSummary | Subcluster
type Owner = {id: string; username: string; avatarUrl?: string | null}

export function clusterOwner({ownerId, ownerUsername, ownerAvatar}: ClusterDetailsInfo) {
  const fullName = mockProfileDetails(ownerId).name
  return {id: ownerId, username: ownerUsername, fullName, avatarUrl: imageUrlOf(ownerAvatar)}
}

export function subclusterShape(row: ClusterRow, owner: Owner) {
  const coverImageUrl = imageUrlOf(row.cover)
  return {
    __typename: 'Cluster',
    id: row.id,
    name: row.name,
    description: null,
    numberOfElements: row.elementCount,
    isPrivate: row.isPrivate ?? false,
    isPinnedToUserProfile: row.isPinned,
    coverImageUrl,
    cover: coverShape(coverImageUrl),
    owner: {
      __typename: 'UserPublicProfile',
      ...owner,
      verifiedProfile: null,
    },
    collaborators: noCollaborators(),
    parentCluster: null,
  }
}

export function clusterListItemShape(row: ClusterRow, owner: Owner, childIds: string[]) {
  return {
    ...subclusterShape(row, owner),
    slug: row.id,
    shareUrl: '',
    isFollowed: isClusterFollowed(row.id),
    subClusters: {
      __typename: 'ClusterList',
      items: childIds.map(id => ({__typename: 'Cluster', id})),
      meta: {__typename: 'ListMetadata', count: childIds.length},
    },
  }
}

export function clusterDetailsShape(info: ClusterDetailsInfo, children: Subcluster[]) {
  const coverImageUrl = imageUrlOf(info.cover)
  const owner = clusterOwner(info)
  const {avatarUrl} = owner
  const {id, name, isPrivate} = info
  const parentCluster = {__typename: 'Cluster', id, name, isPrivate}
  return {
    __typename: 'Cluster',
    id: info.id,
    name: info.name,
    description: info.description,
    numberOfElements: info.elementCount,
    isPrivate: info.isPrivate,
    ownerId: info.ownerId,
    isFollowed: info.isFollowed,
    isCollaborator: false,
    coverImageUrl,
    cover: coverShape(coverImageUrl),
    owner: {
      __typename: 'UserPublicProfile',
      ...owner,
      verifiedProfile: info.ownerVerified
        ? {__typename: 'VerifiedProfile', slug: null, name: null, avatarUrl, brand: null}
        : null,
    },
    parentCluster: info.parentCluster && {
      __typename: 'Cluster',
      ...info.parentCluster,
      isPrivate: info.isPrivacyLocked,
    },
    collaborators: noCollaborators(),
    subClusters: {
      __typename: 'ClusterList',
      items: children.map(child => ({...subclusterShape(child, owner), parentCluster})),
    },
  }
}

function noCollaborators() {
  return {__typename: 'CollaboratorList', items: []}
}
