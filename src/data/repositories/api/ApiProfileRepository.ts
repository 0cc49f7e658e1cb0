import {gql, mutateOnce} from '@/data/client/requests'
import {EditProfilePhotoDocument} from '@/data/operations/account'
import {ProfileSearchClustersDocument, UserClustersDocument} from '@/data/operations/clusterLists'
import {GetUserProfileDocument, UserPublicElementsDocument} from '@/data/operations/profiles'
import {SearchProfileElementTilesDocument} from '@/data/operations/search'
import {
  BlockOtherUserDocument,
  FollowUserDocument,
  GetBlockedUsersDocument,
  GetFollowersDocument,
  GetFollowingDocument,
  ReportUserDocument,
  UnblockOtherUserDocument,
  UnfollowUserDocument,
} from '@/data/operations/social'
import type {ProfileRepository, UserId} from '../contracts/ProfileRepository'
import type {InteractionAttribution} from '../interactionSource'
import {ELEMENT_LIST_PAGE_SIZE, LONG_LIST_PAGE_SIZE} from '../listSizes'
import {mapClusterListItem} from '../mappers/clusters'
import {mapElementTile} from '../mappers/elements'
import {META, toPage} from '../mappers/pages'
import {mapFoundElements} from '../mappers/search'
import {mapConnection, mapProfileDetails} from '../mappers/users'
import {
  connectElementsToProfile,
  disconnectElementsFromProfile,
  reorderProfileElement,
} from '../profileElements'
import type {ReorderMove} from '../records/clusters'
import type {ProfileSearchFilters} from '../records/users'
import {requireUserId} from '../session/sessionStore'
import {clearCachedFollowingData} from '../session/snapshots'
import {uploadImage} from '../uploadImage'
import {isUnanswered, requireFound, requireSuccess} from './outcome'

const ORDERS = {
  relevance: 'RELEVANT',
  newest: 'LATEST',
  oldest: 'OLDEST',
  mostPopular: 'POPULAR',
} as const

export class ApiProfileRepository implements ProfileRepository {
  async getProfile(userId?: UserId) {
    const viewerId = requireUserId()
    const variables = {userId: userId ?? viewerId, currentUserId: viewerId}
    const {user} = await gql(GetUserProfileDocument, variables)
    return mapProfileDetails(requireFound(user, 'user'), viewerId)
  }

  async getElements(
    userId: UserId | undefined,
    cursor: string | null,
    pageSize = ELEMENT_LIST_PAGE_SIZE,
  ) {
    const viewerId = requireUserId()
    const variables = {userId: userId ?? viewerId, viewerId, meta: META(pageSize, cursor)}
    const {userPublicElements} = await gql(UserPublicElementsDocument, variables)
    return toPage(userPublicElements, mapElementTile)
  }

  async searchElements(
    userId: UserId | undefined,
    searchTerm: string,
    filters?: ProfileSearchFilters,
  ) {
    const viewerId = requireUserId()
    const {searchElements} = await gql(SearchProfileElementTilesDocument, {
      searchTerm,
      userId: userId ?? viewerId,
      viewerId,
      meta: META(ELEMENT_LIST_PAGE_SIZE),
      order: filters ? ORDERS[filters.sortBy] : null,
    })
    return mapFoundElements(searchElements)
  }

  async searchCollections(userId: UserId | undefined, searchTerm: string) {
    const viewerId = requireUserId()
    const ownerId = userId ?? viewerId
    const {clusters} = await gql(ProfileSearchClustersDocument, {
      ownerId,
      pinStatusUserId: ownerId,
      includePinnedState: ownerId === viewerId,
      currentUserId: viewerId,
      searchTerm,
      meta: {pageSize: ELEMENT_LIST_PAGE_SIZE},
    })
    return toPage(clusters, mapClusterListItem).items
  }

  async getCollections(userId?: UserId) {
    const viewerId = requireUserId()
    const ownerId = userId ?? viewerId
    const {userClusters} = await gql(UserClustersDocument, {
      userId: ownerId,
      pinStatusUserId: ownerId,
      includePinnedState: true,
      followerId: viewerId,
      meta: {pageSize: LONG_LIST_PAGE_SIZE},
    })
    return toPage(userClusters, mapClusterListItem).items
  }

  async setFollowing(userId: string, follow: boolean) {
    const input = {followerId: requireUserId(), followeeId: userId}
    if (follow) {
      const {userFollow} = await mutateOnce(FollowUserDocument, {input})
      requireSuccess(userFollow?.create, 'followUser')
    } else {
      const {userFollow} = await mutateOnce(UnfollowUserDocument, {input})
      requireSuccess(userFollow?.delete, 'unfollowUser')
    }
    // The next start would show Following as it was before.
    clearCachedFollowingData(input.followerId)
  }

  async getFollowers(userId?: UserId, searchTerm?: string) {
    const viewerId = requireUserId()
    const {userFollows} = await gql(GetFollowersDocument, {
      followeeId: userId ?? viewerId,
      userId: viewerId,
      followerSearchTerm: searchTerm || null,
      meta: {pageSize: LONG_LIST_PAGE_SIZE},
    })
    return toPage(userFollows, ({follower}) => mapConnection(follower)).items
  }

  async getFollowing(userId?: UserId, searchTerm?: string) {
    const viewerId = requireUserId()
    const {userFollows} = await gql(GetFollowingDocument, {
      followerId: userId ?? viewerId,
      userId: viewerId,
      followeeSearchTerm: searchTerm || null,
      meta: {pageSize: LONG_LIST_PAGE_SIZE},
    })
    return toPage(userFollows, ({followee}) => mapConnection(followee)).items
  }

  async updateAvatar(localUri: string) {
    const userId = requireUserId()
    const uploadId = await uploadImage(localUri, 'AVATAR')
    const {auth} = await mutateOnce(EditProfilePhotoDocument, {input: {userId, uploadId}})
    requireSuccess({success: auth?.editProfilePhoto != null}, 'editProfilePhoto')
  }

  async setBlocked(userId: string, blocked: boolean) {
    const viewerId = requireUserId()
    const change = async () => {
      if (blocked) {
        const input = {userId: viewerId, userToBlockId: userId}
        const {user} = await mutateOnce(BlockOtherUserDocument, {input})
        requireSuccess(user?.blockOtherUser, 'blockOtherUser')
      } else {
        const input = {userId: viewerId, userToUnblockId: userId}
        const {user} = await mutateOnce(UnblockOtherUserDocument, {input})
        requireSuccess(user?.unblockOtherUser, 'unblockOtherUser')
      }
    }
    await change().catch(error => {
      if (!isUnanswered(error)) throw error
      // Only the answer may have got lost. Nobody should think then that the other is still let in.
      return change()
    })
  }

  async getBlocked() {
    const {blockedUsers} = await gql(GetBlockedUsersDocument, {userId: requireUserId()})
    return toPage(blockedUsers, mapConnection).items
  }

  async reportUser(userId: string) {
    await gql(ReportUserDocument, {input: {id: userId}})
  }

  saveElementsToProfile(elementIds: string[], attribution?: InteractionAttribution) {
    return connectElementsToProfile(elementIds, attribution)
  }

  reorderElements(_newOrder: string[], move: ReorderMove) {
    return reorderProfileElement(move)
  }

  removeElementsFromProfile(elementIds: string[]) {
    return disconnectElementsFromProfile(elementIds)
  }
}
