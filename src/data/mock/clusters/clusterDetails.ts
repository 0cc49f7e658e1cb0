import type {
  ClusterDetailsInfo,
  ClusterSummary,
  Subcluster,
} from '@/data/repositories/records/clusters'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import type {ImageSource} from '@/data/repositories/records/images'
import {ME, USERS, userIdOf} from '../people'
import {AVATARS} from '../pictures'
import {mockStringHash} from '../stringHash'
import {mockClusterElements} from './clusterElements'
import {getMockPresetClusterIds} from './listedClusters'
import {getMySubclusters, isMyCluster, ownClusterMeta, type OwnCluster} from './ownClusters'
import {getPublicCluster} from './publicClusters'

export type FollowedCluster = ClusterSummary & {owner: {id: string; username: string}}

const DESCRIPTIONS = [
  'Rooms, corners and the light that makes them. Updated whenever something stays in my head.',
  'References I keep coming back to.',
  'A slow collection. Quality over quantity, always. Suggestions are welcome.',
  'Notes for a project that may never happen.',
]
const ELEMENT_TAGS = ['interior', 'fashion', 'art', 'photography', 'architecture', 'design']

// Unfollowing keeps the entry, so that following again finds its old place.
const followed = new Map<string, boolean>()

export function isClusterFollowed(id: string): boolean {
  return followed.get(id) ?? false
}

export function setClusterFollowed(id: string, follow: boolean) {
  followed.set(id, follow)
}

export function getClusterCover(id: string): ImageSource | null {
  const coverUri = ownClusterMeta(id)?.coverUri
  if (coverUri !== undefined) return {uri: coverUri}
  const firstPicture = mockClusterElements(id).find(({text}) => !text)?.image
  return getPublicCluster(id)?.cover ?? firstPicture ?? null
}

export function mockClusterDetails(id: string): ClusterDetailsInfo {
  return ownClusterDetails(id) ?? foreignClusterDetails(id)
}

function ownClusterDetails(id: string): ClusterDetailsInfo | null {
  const meta = ownClusterMeta(id)
  if (!meta) return null
  const {name, description, isPrivate, isPinned, parentId} = meta
  const parent = parentId !== undefined && isMyCluster(parentId) ? ownClusterMeta(parentId) : null
  return {
    id,
    name,
    description,
    isPrivate,
    isPinned,
    ownerUsername: ME.username,
    ownerId: ME.id,
    ownerAvatar: ME.avatar,
    ownerVerified: false,
    elementCount: mockClusterElements(id).length,
    isFollowed: false,
    canEdit: true,
    isPrivacyLocked: false,
    cover: getClusterCover(id),
    parentCluster: parentId !== undefined && parent ? {id: parentId, name: parent.name} : null,
  }
}

function foreignClusterDetails(id: string): ClusterDetailsInfo {
  const info = getPublicCluster(id)
  const ownerUsername = info?.ownerUsername ?? 'shop'
  const owner = USERS.find(({username}) => username === ownerUsername)
  return {
    id,
    name: info?.name ?? 'Inse',
    description: DESCRIPTIONS[mockStringHash(id) % 8] ?? '',
    isPrivate: false,
    isPinned: false,
    ownerUsername,
    ownerId: info?.ownerId ?? userIdOf(ownerUsername),
    ownerAvatar: owner ? owner.avatar : AVATARS[1],
    ownerVerified: !owner,
    elementCount: info?.elementCount ?? 353,
    isFollowed: isClusterFollowed(id),
    canEdit: false,
    isPrivacyLocked: false,
    cover: getClusterCover(id),
    parentCluster: null,
  }
}

export function mockSubclusters(parentId: string): Subcluster[] {
  return getMySubclusters(parentId).map(ownClusterRow)
}

export function ownClusterRow({id, meta}: OwnCluster): Subcluster {
  return {
    id,
    name: meta.name,
    elementCount: mockClusterElements(id).length,
    cover: getClusterCover(id),
    isPinned: meta.isPinned,
    isPrivate: meta.isPrivate,
  }
}

/** Invented elements are found by a tag that goes with their place, created ones by their text. */
export function mockClusterSearch(id: string, term: string): ElementTileItem[] {
  const wanted = term.trim().toLowerCase()
  if (!wanted) return []
  return mockClusterElements(id).filter(({text}, index) =>
    (text?.body.toLowerCase() ?? elementTagAt(index)).includes(wanted),
  )
}

export function elementTagAt(index: number): string {
  return ELEMENT_TAGS[index % ELEMENT_TAGS.length] ?? ''
}

export function mockListedClustersOf(ownerId: string): ClusterSummary[] {
  return getMockPresetClusterIds()
    .map(mockClusterDetails)
    .filter(details => details.ownerId === ownerId)
    .map(({id, name, elementCount, cover}) => ({
      id,
      name,
      elementCount,
      cover,
      isPinned: false,
      isPrivate: false,
    }))
}

export function mockFollowedClusters(followerId: string, term: string): FollowedCluster[] {
  if (followerId !== ME.id) return []
  const wanted = term.trim().toLowerCase()
  return [...followed]
    .filter(([, isFollowed]) => isFollowed)
    .map(([id]) => mockClusterDetails(id))
    .filter(({name}) => name.toLowerCase().includes(wanted))
    .map(({id, name, elementCount, cover, ownerId, ownerUsername}) => ({
      id,
      name,
      elementCount,
      cover,
      isPinned: false,
      owner: {id: ownerId, username: ownerUsername},
    }))
}
