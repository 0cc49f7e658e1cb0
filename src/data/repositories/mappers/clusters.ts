import type {
  ClusterDetailsInfo,
  ClusterSummary,
  FeaturedCollection,
  Subcluster,
} from '../records/clusters'
import {NO_IMAGE} from '../records/images'
import {coverOf, coverOrPosterOf, imageFromUrl, type CoveredAnswer} from './images'
import {mapReadable} from './mapReadable'
import type {Maybe} from './maybe'

export type ClusterAnswer = CoveredAnswer & {
  id: string
  name: Maybe<string>
  numberOfElements?: Maybe<number>
  isPrivate?: Maybe<boolean>
  isPinnedToUserProfile?: Maybe<boolean>
}

export type ClusterListItemAnswer = ClusterAnswer & {
  subClusters?: Maybe<{
    items?: Maybe<readonly unknown[]>
    meta?: Maybe<{count?: Maybe<number>}>
  }>
}

export type ClusterDetailsAnswer = ClusterAnswer & {
  description?: Maybe<string>
  isFollowed?: Maybe<boolean>
  owner: {
    id: string
    username: string
    avatarUrl?: Maybe<string>
    verifiedProfile?: Maybe<{avatarUrl?: Maybe<string>}>
  }
  parentCluster?: Maybe<{id: string; name: string; isPrivate?: Maybe<boolean>}>
}

export type SpotlightAnswer = {
  cluster?: Maybe<{
    id: string
    name: string
    numberOfElements?: Maybe<number>
    owner: {username: string; verifiedProfile?: Maybe<object>}
    topElements?: Maybe<readonly {media?: Maybe<{url?: Maybe<string>}>}[]>
  }>
}

export function mapClusterDetails(
  cluster: ClusterDetailsAnswer,
  viewerId: string,
  isPinned = false,
): ClusterDetailsInfo {
  const {owner, parentCluster} = cluster
  return {
    id: cluster.id,
    name: cluster.name ?? '',
    ownerUsername: owner.username,
    ownerId: owner.id,
    elementCount: cluster.numberOfElements ?? 0,
    ownerAvatar: imageFromUrl(owner.verifiedProfile?.avatarUrl || owner.avatarUrl),
    ownerVerified: owner.verifiedProfile != null,
    isFollowed: cluster.isFollowed === true,
    canEdit: owner.id === viewerId,
    description: cluster.description ?? '',
    isPrivate: cluster.isPrivate ?? false,
    isPrivacyLocked: parentCluster?.isPrivate === true,
    isPinned,
    cover: coverOf(cluster),
    parentCluster: parentCluster ? {id: parentCluster.id, name: parentCluster.name} : null,
  }
}

export function mapSubcluster(cluster: ClusterAnswer): Subcluster {
  return {
    id: cluster.id,
    name: cluster.name ?? '',
    elementCount: cluster.numberOfElements ?? 0,
    cover: coverOf(cluster),
    isPinned: cluster.isPinnedToUserProfile === true,
    isPrivate: cluster.isPrivate ?? false,
  }
}

export function mapClusterListItem(cluster: ClusterListItemAnswer): ClusterSummary {
  const {isPrivate, subClusters} = cluster
  return {
    id: cluster.id,
    name: cluster.name ?? '',
    elementCount: cluster.numberOfElements ?? 0,
    cover: coverOrPosterOf(cluster),
    isPinned: cluster.isPinnedToUserProfile === true,
    ...(isPrivate == null ? {} : {isPrivate}),
    ...(subClusters == null
      ? {}
      : {hasSubClusters: (subClusters.meta?.count ?? subClusters.items?.length ?? 0) > 0}),
  }
}

/** A spotlight may show a person instead of a collection. */
export function mapSpotlightToFeaturedCollection({
  cluster,
}: SpotlightAnswer): FeaturedCollection | null {
  if (!cluster) return null
  return {
    id: cluster.id,
    title: cluster.name,
    username: cluster.owner.username,
    hasVerifiedProfile: cluster.owner.verifiedProfile != null,
    elementCount: cluster.numberOfElements ?? 0,
    images: mapReadable(
      cluster.topElements?.slice(0, 3),
      ({media}) => imageFromUrl(media?.url) ?? NO_IMAGE,
    ),
  }
}
