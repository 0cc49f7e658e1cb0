import type {ClusterSummary} from '@/data/repositories/records/clusters'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import type {ProfileSearchFilters, UserConnection} from '@/data/repositories/records/users'
import {mockFollowedClusters} from '../clusters/clusterDetails'
import {getMySubclusters} from '../clusters/ownClusters'
import {pageOf, recordOf, textOf, type Variables} from '../paging'
import {userIdOf} from '../people'
import {mockProfileFollowers, mockProfileFollowing} from '../profiles/connections'
import {
  mockAllElements,
  mockProfileCollections,
  mockProfileDetails,
  mockProfileElements,
  mockProfileOwner,
  mockProfileSearchElements,
} from '../profiles/profiles'
import {mockBlockedUsers} from '../profiles/relations'
import {mockUploadUri} from '../uploads'
import {clusterListItemShape} from './clusterShapes'
import {feedElementTileShape, successShape} from './elementShapes'
import {
  blockedUserShape,
  connectionShape,
  followedClusterShape,
  profileShape,
  verifiedProfileShape,
} from './profileShapes'
import {answeredAfter} from './resolvers'

const PEOPLE_PAGE_SIZE = 20
const PAGE_SIZE = 40

const ELEMENT_TYPES: Record<string, ProfileSearchFilters['elementType']> = {
  IMAGE: 'images',
  VIDEO: 'videos',
  LINK: 'urls',
  NOTE: 'notes',
}
const SORT_ORDERS: Record<string, ProfileSearchFilters['sortBy']> = {
  LATEST: 'newest',
  OLDEST: 'oldest',
  POPULAR: 'mostPopular',
}

export const profileResolvers = answeredAfter(450, {
  GetUserProfile: ({userId}) => ({user: profileShape(mockProfileDetails(textOf(userId)))}),
  VerifiedProfileScreen: ({userId, slug}) => ({
    user: verifiedProfileShape(textOf(userId ?? userIdOf(textOf(slug ?? 'shop')))),
  }),
  GetBlockedUsers: () => ({
    blockedUsers: {__typename: 'UserList', items: mockBlockedUsers().map(blockedUserShape)},
  }),
  MovePublicElementsClusterId: variables => {
    const userId = textOf(variables.userId)
    const numberOfElements = mockProfileElements(userId).length
    const cluster = {__typename: 'Cluster', id: `public-${userId}`, numberOfElements}
    return {userPublicElementsCluster: cluster}
  },

  GetFollowers: variables => {
    const followeeId = textOf(variables.followeeId)
    const people = mockProfileFollowers(followeeId, textOf(variables.followerSearchTerm))
    return followList(people, variables, person => ({
      followerId: person.id,
      followeeId,
      follower: connectionShape(person),
      followee: null,
    }))
  },
  GetFollowing: variables => {
    const followerId = textOf(variables.followerId)
    const people = mockProfileFollowing(followerId, textOf(variables.followeeSearchTerm))
    return followList(people, variables, person => ({
      followerId,
      followeeId: person.id,
      followee: connectionShape(person),
      follower: null,
    }))
  },
  GetFollowedClusters: variables => {
    const followed = mockFollowedClusters(
      textOf(variables.followerId),
      textOf(variables.searchTerm),
    )
    const {items, meta} = pageOf(followed, variables, PEOPLE_PAGE_SIZE)
    return {
      clusters: {__typename: 'ClusterList', items: items.map(followedClusterShape), meta},
    }
  },

  UserPublicElements: variables => ({
    userPublicElements: tileList(mockProfileElements(textOf(variables.userId)), variables),
  }),
  UserProfileElements: variables => {
    const isSaved = variables.origin === 'SAVED'
    const elements = isSaved ? [] : mockProfileElements(textOf(variables.userId))
    return {userPublicElements: tileList(elements, variables)}
  },
  GetAllElementsUser: variables => ({
    allElementsV2: tileList(mockAllElements(textOf(variables.userId)), variables),
  }),
  SearchProfileElementTiles: variables => {
    const {userId, searchTerm, contentType, order} = variables
    const found = mockProfileSearchElements(textOf(userId), textOf(searchTerm), {
      elementType: ELEMENT_TYPES[textOf(contentType)],
      sortBy: SORT_ORDERS[textOf(order)],
    })
    const {items, meta} = pageOf(found, variables, PAGE_SIZE)
    const results = items.map(tile => ({
      __typename: 'ElementTileResult',
      slateId: null,
      block: null,
      element: feedElementTileShape(tile),
    }))
    return {searchElements: {__typename: 'ElementTileList', results, meta}}
  },

  UserClusters: variables => {
    const publicOnly = recordOf(variables.filters).isPrivate === false
    return {userClusters: collectionList(variables.userId, variables, {publicOnly})}
  },
  SearchUserClusters: variables => ({
    searchClusters: collectionList(variables.userId, variables),
  }),
  ProfileSearchClusters: variables => {
    const publicOnly = variables.isPrivate === false
    return {clusters: collectionList(variables.ownerId, variables, {publicOnly})}
  },

  EditProfilePhoto: ({input}) => {
    const {userId, avatarUrl, uploadId} = recordOf(input)
    const newUrl = avatarUrl ?? mockUploadUri(uploadId)
    const editProfilePhoto = {__typename: 'User', id: userId, avatarUrl: newUrl}
    return {auth: {__typename: 'AuthMutationGroup', editProfilePhoto}}
  },
  EditUsername: ({input}) => {
    const {userId, username} = recordOf(input)
    const editUsername = {__typename: 'User', id: userId, username: username ?? ''}
    return {auth: {__typename: 'AuthMutationGroup', editUsername}}
  },
  UpdateProfile: () => ({user: successShape('UserMutationGroup', 'updateProfile')}),
  FollowUser: () => ({userFollow: successShape('UserFollowMutationGroup', 'create')}),
  UnfollowUser: () => ({userFollow: successShape('UserFollowMutationGroup', 'delete')}),
  BlockOtherUser: () => ({user: successShape('UserMutationGroup', 'blockOtherUser')}),
  UnblockOtherUser: () => ({user: successShape('UserMutationGroup', 'unblockOtherUser')}),
  ReportUser: ({input}) => ({
    userProfile: {
      __typename: 'UserProfileMutationGroup',
      reportUser: {__typename: 'User', id: recordOf(input).id},
    },
  }),
})

function tileList(elements: ElementTileItem[], variables: Variables) {
  const {items, meta} = pageOf(elements, variables, PAGE_SIZE)
  return {__typename: 'ElementTileList', items: items.map(feedElementTileShape), meta}
}

function collectionList(owner: unknown, variables: Variables, {publicOnly = false} = {}) {
  const ownerId = textOf(owner)
  const term = textOf(variables.searchTerm).trim().toLowerCase()
  const collections = mockProfileCollections(ownerId).filter(
    ({name, isPrivate}) => name.toLowerCase().includes(term) && !(publicOnly && isPrivate),
  )
  const {items, meta} = pageOf(collections, variables, PAGE_SIZE)
  const profileOwner = mockProfileOwner(ownerId)
  const shapeOf = (row: ClusterSummary) =>
    clusterListItemShape(
      row,
      profileOwner,
      getMySubclusters(row.id).map(({id}) => id),
    )
  return {__typename: 'ClusterList', items: items.map(shapeOf), meta}
}

function followList(
  people: UserConnection[],
  variables: Variables,
  rowOf: (person: UserConnection) => object,
) {
  const {items, meta} = pageOf(people, variables, PEOPLE_PAGE_SIZE)
  const rows = items.map(person => ({__typename: 'UserFollow', ...rowOf(person)}))
  return {userFollows: {__typename: 'UserFollowList', items: rows, meta}}
}
