import type {UpdaterCache} from '../config'
import {makeFieldKey} from '../keys'
import {asId, asIds, asRecord, asText, inputOf} from './input'
import {changeList, changeStatistics, LIST_PAGE_SIZE} from './lists'

/** Puts a new cluster first in the own list of clusters, which holds no subclusters. */
export function updateUserClustersForCreatedCluster(
  cache: UpdaterCache,
  variables: unknown,
  result: unknown,
) {
  const input = inputOf(variables)
  const userId = asId(input.userId)
  const created = asRecord(result)
  const id = asId(created.id)
  if (userId === undefined || id === undefined) return

  const key = `Cluster:${id}`
  const coverImageUrl = asText(created.coverImageUrl) ?? null
  cache.writeEntityByKey(key, {
    id,
    name: asText(created.name) ?? asText(input.name) ?? '',
    description: null,
    slug: '',
    shareUrl: '',
    coverImageUrl,
    cover: coverImageUrl === null ? null : coverOf(coverImageUrl),
    isPrivate: typeof created.isPrivate === 'boolean' ? created.isPrivate : !!input.isPrivate,
    numberOfElements: asIds(input.elementIds).length,
    [makeFieldKey('isPinnedToUserProfile', {userId})]: false,
    [makeFieldKey('isFollowed', {userId})]: false,
    owner: {__typename: 'UserPublicProfile', id: userId, username: usernameOf(cache, userId)},
    subClusters: {
      __typename: 'ClusterList',
      items: [],
      meta: {__typename: 'ListMetadata', count: 0},
    },
  })
  if (asId(input.parentClusterId) !== undefined) return

  changeList(cache, 'userClusters', {userId, meta: {pageSize: LIST_PAGE_SIZE}}, items =>
    items.some(({__ref}) => __ref === key)
      ? undefined
      : {items: [{__ref: key}, ...items], countChange: 1},
  )
  changeStatistics(cache, userId, 'numberOfClusters', 1)
}

function coverOf(url: string) {
  return {
    __typename: 'StaticImage',
    url,
    blurHash: null,
    aiGenerated: null,
    notSafeForWorkStatus: null,
  }
}

function usernameOf(cache: UpdaterCache, userId: string): string | null {
  const names = [`UserPublicProfile:${userId}`, `User:${userId}`].map(key =>
    asText(cache.readFieldByKey(key, 'username')),
  )
  return names.find(name => name !== undefined) ?? null
}
