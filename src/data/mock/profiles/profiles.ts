import type {ClusterSummary} from '@/data/repositories/records/clusters'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import type {
  ProfileDetails,
  ProfileSearchFilters,
  ProfileSocialLinks,
} from '@/data/repositories/records/users'
import {getMockEditableProfile} from '../account'
import {mockFollowedClusters, mockListedClustersOf, ownClusterRow} from '../clusters/clusterDetails'
import {getMyClusters, getMySubclusters} from '../clusters/ownClusters'
import {registerPublicCluster} from '../clusters/publicClusters'
import {appearanceOf, ME, personIdOf, USERS, userIdOf} from '../people'
import {mockSearchUserById} from '../search/searching'
import {SEED_POOL, seedFrom} from '../seeds'
import {getAllMyElements, getMyElements, searchMyElements} from './myElements'
import {followedUserIds, followerIds, isUserBlocked, isUserFollowed} from './relations'
import {suggestedPerson} from './suggestedPeople'

const OTHERS_FOLLOWER_COUNT = 187
const OTHERS_COLLECTIONS: [name: string, elementCount: number][] = [
  ['Tea time', 41],
  ['Gifts for the host', 85],
  ['Trench coat season', 72],
  ['Evening gloves', 19],
  ['Soft textures', 33],
  ['Archive', 54],
]

function isMe(userId: string | null): boolean {
  return userId === null || userId === ME.id
}

export function mockProfileDetails(userId: string | null): ProfileDetails {
  return isMe(userId) ? myProfile() : mockOtherProfileDetails(userId ?? '')
}

function myProfile(): ProfileDetails {
  const {bio, websiteUrl, socialLinks} = getMockEditableProfile()
  return {
    id: ME.id,
    username: ME.username,
    name: ME.fullName,
    avatar: ME.avatar,
    isVerified: false,
    isBlocked: isUserBlocked(ME.id),
    followerCount: 1 + followerIds(ME.id).length,
    followingCount: followedUserIds(ME.id).length,
    followerAvatars: [],
    elementCount: getMyElements().length,
    collectionCount: getMyClusters().length,
    followedClusterCount: mockFollowedClusters(ME.id, '').length,
    bio: bio || undefined,
    websiteUrl: websiteUrl || undefined,
    socialLinks: filledIn(socialLinks),
    isFollowed: isUserFollowed(ME.id),
  }
}

function filledIn(links: ProfileSocialLinks): ProfileSocialLinks {
  return Object.fromEntries(Object.entries(links).filter(([, account]) => account))
}

/** Anybody but the signed-in user, whom it describes as strangers see them. */
export function mockOtherProfileDetails(userId: string): ProfileDetails {
  const user = findUser(userId)
  const found = mockSearchUserById(userId)
  const known = found ?? suggestedPerson(userId) ?? appearanceOf(userId)
  const username = user?.username ?? usernameIn(userId)
  const isFollowed = isUserFollowed(userId)
  return {
    id: personIdOf(userId),
    username,
    name: user?.fullName ?? found?.name ?? nameFrom(username),
    avatar: user?.avatar ?? known?.avatar ?? null,
    isVerified: !user && (known?.isVerified ?? true),
    isBlocked: isUserBlocked(userId),
    followerCount: OTHERS_FOLLOWER_COUNT + (isFollowed ? 1 : 0),
    followingCount: 2,
    followerAvatars: [],
    elementCount: 0,
    collectionCount: OTHERS_COLLECTIONS.length + mockListedClustersOf(userId).length,
    followedClusterCount: 0,
    isFollowed,
  }
}

export function findUser(userId: string) {
  return USERS.find(({id, username}) => id === userId || userIdOf(username) === userId)
}

function usernameIn(userId: string): string {
  return userId.startsWith('u-') && userId !== ME.id ? userId.slice(2) : 'shop'
}

/** "deep_blue.sea" is called Deep Blue Sea. */
function nameFrom(username: string): string {
  return username
    .split(/[._-]/)
    .filter(Boolean)
    .map(word => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ')
}

export function mockProfileOwner(userId: string | null): {id: string; username: string} {
  const {id, username} = mockProfileDetails(userId)
  return {id, username}
}

export function mockProfileElements(userId: string | null): ElementTileItem[] {
  return isMe(userId) ? [...getMyElements()] : []
}

export function mockAllElements(userId: string | null): ElementTileItem[] {
  return isMe(userId) ? getAllMyElements() : []
}

export function mockProfileSearchElements(
  userId: string | null,
  term: string,
  options?: Partial<ProfileSearchFilters>,
): ElementTileItem[] {
  return isMe(userId) ? searchMyElements(term, options) : []
}

export function mockProfileCollections(userId: string | null): ClusterSummary[] {
  return isMe(userId) ? myCollections() : othersCollections(userId ?? '')
}

function myCollections(): ClusterSummary[] {
  const collections = getMyClusters().map(cluster => ({
    ...ownClusterRow(cluster),
    hasSubClusters: getMySubclusters(cluster.id).length > 0,
  }))
  return [...collections.filter(c => c.isPinned), ...collections.filter(c => !c.isPinned)]
}

function othersCollections(userId: string): ClusterSummary[] {
  const owner = mockOtherProfileDetails(userId)
  const invented = OTHERS_COLLECTIONS.map(([name, elementCount], place) => {
    const id = `${userId}-c-${place}`
    const cover = seedFrom(SEED_POOL, 3 * place + 1).image
    const {username: ownerUsername, id: ownerId} = owner
    registerPublicCluster(id, {name, ownerUsername, ownerId, elementCount, cover})
    return {id, name, elementCount, cover, isPinned: false}
  })
  return [...mockListedClustersOf(userId), ...invented]
}
