import {formatTimeAgoShort} from '../timeAgo'
import {mapActivity, mapActivityFeed, type ActivityAnswer} from './activity'
import {getSuggestionDescription} from './suggestions'

const ines = {id: 'u-1', username: 'ines', avatarUrl: 'ines.jpg'}
const tomas = {id: 'u-2', username: 'tomas', avatarUrl: null}
const cluster = {id: 'c-1', name: 'Chairs', coverImageUrl: 'chairs.jpg'}

const tell = (__typename: string, answer: Partial<ActivityAnswer> = {}) =>
  mapActivity({__typename, id: 'a-1', createdAt: '2026-01-01T00:00:00Z', ...answer})

it.each<[string, Partial<ActivityAnswer>, object]>([
  [
    'UserFollowedActivity',
    {follower: {...ines, isFollowed: true}},
    {description: {key: 'activity.followedYouBack'}, action: 'followBack', userId: 'u-1'},
  ],
  [
    'ClustersFollowedByUserActivity',
    {follower: ines, numberOfClusters: 2},
    {description: {key: 'activity.followedYourCollections', params: {count: 2}}},
  ],
  [
    'UsersFollowedYourClusterAggregatableActivity',
    {lastFollower: ines, secondToLastFollower: tomas, numberOfFollows: 3, cluster},
    {
      description: {
        key: 'activity.followedCollectionWithOthers',
        params: {count: 2, collectionName: 'Chairs'},
      },
      secondaryAvatar: null,
      secondaryUserId: 'u-2',
      clusterId: 'c-1',
      preview: {kind: 'cluster', image: {uri: 'chairs.jpg'}},
    },
  ],
  [
    'ClusterFollowActivity',
    {lastFollower: ines, cluster: null},
    {descriptionSegments: {emphasis: ''}, pressTarget: 'cluster'},
  ],
  [
    'UsersCommentedYourElementAggregatableActivity',
    {lastCommenter: ines, numberOfComments: 1, elementTile: {id: 'el-1'}},
    {
      description: {key: 'activity.commentedYourElement'},
      elementId: 'el-1',
      pressTarget: 'element',
      openComments: true,
    },
  ],
  [
    'ImportCompleteAtomicActivity',
    {numberOfElements: 4},
    {
      kind: 'system',
      title: {key: 'activity.importComplete'},
      description: {key: 'activity.importedElements', params: {count: 4}},
      pressTarget: 'none',
    },
  ],
])('tells %s', (typename, answer, expected) => {
  expect(tell(typename, answer)).toMatchObject(expected)
})

it('drops what it cannot tell, but lets the list go on', () => {
  expect(tell('UserFollowedActivity', {follower: null})).toBeUndefined()
  const unknown = {__typename: 'ClusterCollaborateActivity', id: 'a', createdAt: ''}
  const feed = {items: [unknown], meta: {nextPageCursor: 'next'}}
  expect(mapActivityFeed({activityFeed: feed})).toEqual({items: [], nextCursor: 'next'})
})

it.each([
  [-5, '0s'],
  [59, '59s'],
  [60, '1m'],
  [3_599, '59m'],
  [86_399, '23h'],
  [55 * 86_400, '55d'],
  [56 * 86_400, '8w'],
  [364 * 86_400, '52w'],
  [730 * 86_400, '2y'],
])('calls an age of %i seconds %s', (seconds, text) => {
  const now = Date.parse('2026-06-01T12:00:00Z')
  expect(formatTimeAgoShort(new Date(now - seconds * 1000).toISOString(), now)).toBe(text)
})

it('names somebody the user knows, and how many others follow', () => {
  const suggestion = {
    reason: 'FOLLOWED_BY_SOMEONE_YOU_FOLLOW',
    exampleMutualUser: {fullName: '', username: 'ines'},
  }
  expect(getSuggestionDescription({...suggestion, mutualConnectionsCount: 1})).toEqual({
    key: 'activity.suggestionFollowedBy',
    params: {name: 'ines'},
  })
  expect(getSuggestionDescription({...suggestion, mutualConnectionsCount: 3})).toEqual({
    key: 'activity.suggestionFollowedByAndOthers',
    params: {name: 'ines', count: 2},
  })
})
