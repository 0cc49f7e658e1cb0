import {mutateOnce, queryOnce} from '@/data/client/requests'
import {EditProfilePhotoDocument} from '@/data/operations/account'
import {UserClustersDocument} from '@/data/operations/clusterLists'
import {GetUserProfileDocument, UserPublicElementsDocument} from '@/data/operations/profiles'
import {
  BlockOtherUserDocument,
  FollowUserDocument,
  ReportUserDocument,
  UnblockOtherUserDocument,
  UnfollowUserDocument,
} from '@/data/operations/social'
import type {ProfileRepository, UserId} from '@/data/repositories/contracts/ProfileRepository'
import {ELEMENT_LIST_PAGE_SIZE, LONG_LIST_PAGE_SIZE} from '@/data/repositories/listSizes'
import {mapClusterListItem} from '@/data/repositories/mappers/clusters'
import {mapElementTile} from '@/data/repositories/mappers/elements'
import {META, toPage} from '@/data/repositories/mappers/pages'
import {mapProfileDetails} from '@/data/repositories/mappers/users'
import {
  connectElementsToProfile,
  disconnectElementsFromProfile,
  reorderProfileElement,
} from '@/data/repositories/profileElements'
import type {ReorderMove} from '@/data/repositories/records/clusters'
import type {ProfileSearchFilters} from '@/data/repositories/records/users'
import {requireUserId} from '@/data/repositories/session/sessionStore'
import {mockProfileFollowers, mockProfileFollowing} from '../profiles/connections'
import {reorderMyElements} from '../profiles/myElements'
import {mockProfileSearchElements} from '../profiles/profiles'
import {mockBlockedUsers} from '../profiles/relations'
import {after, wait} from '../wait'

const LATENCY_MS = 450

export class MockProfileRepository implements ProfileRepository {
  async getProfile(userId?: UserId) {
    const viewerId = requireUserId()
    const variables = {userId: userId ?? viewerId, currentUserId: viewerId}
    const {user} = await queryOnce(GetUserProfileDocument, variables)
    if (!user) throw new Error('mock: no such user')
    return mapProfileDetails(user, viewerId)
  }

  async getElements(
    userId: UserId | undefined,
    cursor: string | null,
    pageSize = ELEMENT_LIST_PAGE_SIZE,
  ) {
    const viewerId = requireUserId()
    const variables = {userId: userId ?? viewerId, viewerId, meta: META(pageSize, cursor)}
    const {userPublicElements} = await queryOnce(UserPublicElementsDocument, variables)
    return toPage(userPublicElements, mapElementTile)
  }

  async searchElements(
    userId: UserId | undefined,
    searchTerm: string,
    filters?: ProfileSearchFilters,
  ) {
    const items = mockProfileSearchElements(userId ?? null, searchTerm, filters)
    return {items, nextCursor: null}
  }

  async saveElementsToProfile(elementIds: string[]) {
    await connectElementsToProfile(elementIds)
  }

  async reorderElements(newOrder: string[], move: ReorderMove) {
    await reorderProfileElement(move)
    reorderMyElements(newOrder)
  }

  async removeElementsFromProfile(elementIds: string[]) {
    await disconnectElementsFromProfile(elementIds)
  }

  async searchCollections(userId: UserId | undefined, searchTerm: string) {
    const wanted = searchTerm.trim().toLowerCase()
    if (!wanted) return []
    const collections = await this.getCollections(userId)
    return collections.filter(({name}) => name.toLowerCase().includes(wanted))
  }

  async getCollections(userId?: UserId) {
    const viewerId = requireUserId()
    const ownerId = userId ?? viewerId
    const {userClusters} = await queryOnce(UserClustersDocument, {
      userId: ownerId,
      pinStatusUserId: ownerId,
      includePinnedState: true,
      followerId: viewerId,
      meta: {pageSize: LONG_LIST_PAGE_SIZE},
    })
    return toPage(userClusters, mapClusterListItem).items
  }

  async setFollowing(followeeId: string, follow: boolean) {
    const input = {followerId: requireUserId(), followeeId}
    await mutateOnce(follow ? FollowUserDocument : UnfollowUserDocument, {input})
  }

  async getFollowers(userId: UserId = null, searchTerm = '') {
    await wait(LATENCY_MS)
    return mockProfileFollowers(userId, searchTerm)
  }

  async getFollowing(userId: UserId = null, searchTerm = '') {
    await wait(LATENCY_MS)
    return mockProfileFollowing(userId, searchTerm)
  }

  async updateAvatar(avatarUrl: string) {
    await mutateOnce(EditProfilePhotoDocument, {input: {userId: requireUserId(), avatarUrl}})
  }

  async setBlocked(userId: string, blocked: boolean) {
    const viewerId = requireUserId()
    if (blocked) {
      const input = {userId: viewerId, userToBlockId: userId}
      await mutateOnce(BlockOtherUserDocument, {input})
    } else {
      const input = {userId: viewerId, userToUnblockId: userId}
      await mutateOnce(UnblockOtherUserDocument, {input})
    }
  }

  async getBlocked() {
    return after(LATENCY_MS, mockBlockedUsers())
  }

  async reportUser(userId: string) {
    await mutateOnce(ReportUserDocument, {input: {id: userId}})
  }
}
