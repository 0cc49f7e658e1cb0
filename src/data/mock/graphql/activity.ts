import {ACTIVITY_PAGE_SIZE} from '@/data/repositories/mappers/activity'
import {registerPublicCluster} from '../clusters/publicClusters'
import {listMetadataShape, pageFromVariables, pageSizeOf, recordOf, type Variables} from '../paging'
import {introduce, ME, OTHER_USERS, personIdOf, userIdOf} from '../people'
import {AVATARS} from '../pictures'
import {isUserFollowed} from '../profiles/relations'
import {EMIL, NOAH, SUGGESTED_PEOPLE} from '../profiles/suggestedPeople'
import {SEEDS, seedFrom} from '../seeds'
import {elementTileShape, successShape} from './elementShapes'
import {imageUrlOf} from './imageUrlOf'
import {answeredAfter} from './resolvers'

export const activityResolvers = {
  ...answeredAfter(400, {
    ActivityFeed: variables => ({activityFeed: mockActivityFeed(variables)}),
    GetUserFollowSuggestions: ({count}) => ({
      userFollowSuggestions: mockFollowSuggestions(Number(count ?? 10)),
    }),
  }),
  ...answeredAfter(300, {
    MarkAllActivitiesAsRead: () => ({
      activity: successShape('ActivityMutationGroup', 'markAllAsRead'),
    }),
  }),
}

const HOUR_MS = 3_600_000
const DAY_MS = 24 * HOUR_MS
const FILLER_COUNT = 70
const FOLLOW_ACTIVITY_TYPES = [
  'UserFollowedActivity',
  'ClustersFollowedByUserActivity',
  'UserFollowedYourClustersAggregatableActivity',
]
const [INES, , OLIVE] = OTHER_USERS

function userShape(username: string, avatar: number | undefined, isVerified = false) {
  const id = personIdOf(userIdOf(username))
  introduce(id, {avatar: avatar ?? null, isVerified})
  return {
    __typename: 'UserPublicProfile',
    id,
    username,
    fullName: null,
    avatarUrl: imageUrlOf(avatar),
    isFollowed: isUserFollowed(id),
    verifiedProfile: isVerified
      ? {
          __typename: 'VerifiedProfile',
          id: `vp-${username}`,
          slug: username,
          name: username,
          avatarUrl: null,
          brand: null,
        }
      : null,
  }
}

function clusterShape(id: string, name: string, seed: number, owner: string, elementCount: number) {
  const cover = seedFrom(SEEDS, seed).image
  registerPublicCluster(id, {name, ownerUsername: owner, elementCount, cover})
  return {__typename: 'Cluster', id, name, coverImageUrl: imageUrlOf(cover)}
}

function fixedActivities() {
  return [
    activity('UserConnectedElementThroughYouAggregatableActivity', 'act-connect-through', {
      ageMs: 2 * HOUR_MS,
      lastConnectedUser: userShape(INES.username, AVATARS[1]),
      secondToLastConnectedUser: userShape('second-2', AVATARS[2]),
      elementTile: elementTileShape({id: 'act-el-1', seed: seedFrom(SEEDS, 3)}),
      numberOfConnections: 5,
    }),
    activity('ClusterCreateActivity', 'act-created', {
      ageMs: 27 * HOUR_MS,
      creator: userShape(OLIVE.username, AVATARS[3]),
      cluster: clusterShape('act-c-archive', 'Archive scans', 13, OLIVE.username, 18),
    }),
    activity('UsersFollowedYourClusterAggregatableActivity', 'act-followed-cluster', {
      ageMs: 3 * DAY_MS,
      lastFollower: userShape(EMIL, AVATARS[2], true),
      secondToLastFollower: userShape('second-0', AVATARS[0]),
      cluster: clusterShape('act-c-interiors', 'Interiors', 7, ME.username, 22),
      numberOfFollows: 4,
    }),
    activity('UserConnectedYourElementAggregatableActivity', 'act-connected-your', {
      ageMs: 12 * DAY_MS,
      lastConnectedUser: userShape(NOAH, AVATARS[0], true),
      secondToLastConnectedUser: null,
      elementTile: elementTileShape({id: 'act-el-2', seed: seedFrom(SEEDS, 9)}),
      numberOfConnections: 1,
    }),
    activity('UserFollowedActivity', 'act-tavik-follow', {
      ageMs: 22 * DAY_MS,
      follower: userShape('tavik', undefined, true),
    }),
    activity('ImportCompleteAtomicActivity', 'act-import', {
      ageMs: 40 * DAY_MS,
      cluster: clusterShape('act-c-import', 'Pinterest import', 5, ME.username, 120),
      numberOfElements: 120,
      source: null,
    }),
  ]
}

function fillerActivity(position: number) {
  const tag = String(position + 1).padStart(2, '0')
  return activity('UserFollowedActivity', `act-filler-${tag}`, {
    ageMs: (45 + 2 * position) * DAY_MS,
    follower: userShape(`follower_${tag}`, AVATARS[(position + 3) % AVATARS.length]),
  })
}

function activity(
  __typename: string,
  id: string,
  {ageMs, ...fields}: {ageMs: number} & Record<string, unknown>,
) {
  const createdAt = new Date(Date.now() - ageMs).toISOString()
  return {__typename, id, ownerId: ME.id, createdAt, isRead: true, ...fields}
}

export function mockActivityFeed(variables: Variables) {
  const onlyFollows = recordOf(variables.filters).onlyFollows === true
  const all = [
    ...fixedActivities(),
    ...Array.from({length: FILLER_COUNT}, (_, position) => fillerActivity(position)),
  ].filter(({__typename}) => !onlyFollows || FOLLOW_ACTIVITY_TYPES.includes(__typename))

  const start = pageFromVariables(variables)
  const end = start + (pageSizeOf(variables) ?? ACTIVITY_PAGE_SIZE)
  const items = all.slice(start, end)
  const nextCursor = end < all.length ? String(end) : null
  return {
    __typename: 'ActivityList',
    items,
    meta: listMetadataShape(variables, items.length, nextCursor),
  }
}

function mockFollowSuggestions(count: number) {
  const items = SUGGESTED_PEOPLE.slice(0, count).map(
    ({username, avatar, isVerified, reason, mostPopularClusterName}) => ({
      __typename: 'UserFollowSuggestion',
      suggestedUserId: userIdOf(username),
      exampleMutualUserId: null,
      mutualConnectionsCount: 0,
      score: 0,
      mostPopularClusterName: mostPopularClusterName ?? null,
      followedClusterCount: 0,
      suggestedUser: userShape(username, avatar, isVerified),
      exampleMutualUser: null,
      reason: reason ?? 'AMBASSADOR_OF_TOPIC_YOU_SELECTED',
    }),
  )
  return {__typename: 'UserFollowSuggestionList', items}
}
