import type {EntityLink, UpdaterCache} from '../config'
import {makeFieldKey} from '../keys'
import {ROOT_QUERY_ENTITY_KEY} from '../rootFields'
import {findCachedElementKey} from './elementTypenames'
import {asId, asIds, asLink, inputOf} from './input'
import {changeList, changeStatistics, LIST_PAGE_SIZE, takeOffFound, takeOffList} from './lists'

/** A profile shows the elements of one cluster: all of them, the user's own works, and what was saved. */
const ORIGINS = [undefined, 'WORKS', 'SAVED'] as const
export type Origin = (typeof ORIGINS)[number]

/** Elements come onto a profile, in front of those that the user may have arranged, or leave it. */
export function updateProfileQueriesForElementConnections(cache: UpdaterCache, variables: unknown) {
  const input = inputOf(variables)
  const userId = asId(input.userId)
  const ids = asIds(input.elementIds)
  const profileClusterId = userId && publicElementsClusterId(cache, userId)
  if (!profileClusterId) return

  const isShown = asIds(input.clusterIdsToConnect).includes(profileClusterId)
  const isHidden = asIds(input.clusterIdsToDisconnect).includes(profileClusterId)
  if (isShown === isHidden) return
  changeStatistics(cache, userId, 'numberOfElements', isShown ? ids.length : -ids.length)
  if (isHidden) return takeOffProfile(cache, userId, ids, ids.length)

  changeProfileLists(cache, userId, (items, origin) => {
    const links = newLinks(cache, items, ids, origin, userId)
    if (origin && links.length === 0) return undefined
    return {items: [...links, ...items], countChange: origin ? links.length : ids.length}
  })
}

/** `count` says how many of them the profile held, if that is certain. */
export function takeOffProfile(
  cache: UpdaterCache,
  userId: string,
  elementIds: readonly string[],
  count?: number,
) {
  for (const origin of ORIGINS) {
    const args = {userId, origin}
    takeOffList(cache, 'userPublicElements', args, elementIds, origin ? undefined : count)
  }
  takeOffFound(cache, {userId}, elementIds)
}

export function changeProfileLists(
  cache: UpdaterCache,
  userId: string,
  change: (
    items: readonly EntityLink[],
    origin: Origin,
  ) => {items: readonly EntityLink[]; countChange: number} | undefined,
) {
  for (const origin of ORIGINS) {
    const args = {userId, meta: {pageSize: LIST_PAGE_SIZE}, origin}
    changeList(cache, 'userPublicElements', args, items => change(items, origin))
  }
}

export function publicElementsClusterId(cache: UpdaterCache, userId: string): string | undefined {
  const key = makeFieldKey('userPublicElementsCluster', {userId})
  const cluster = asLink(cache.readFieldByKey(ROOT_QUERY_ENTITY_KEY, key))
  return cluster && asId(cache.readFieldByKey(cluster, 'id'))
}

/** None, unless it is the cluster that a profile shows. */
export function profilePagesOf(cache: UpdaterCache, clusterId: string): string[] {
  return cache.rootFieldKeys('userPublicElements').filter(key => {
    const [, userId] = /"userId":"([^"]+)"/.exec(key) ?? []
    const showsAll = !key.includes('"origin"')
    return showsAll && userId && publicElementsClusterId(cache, userId) === clusterId
  })
}

function newLinks(
  cache: UpdaterCache,
  items: readonly EntityLink[],
  ids: readonly string[],
  origin: Origin,
  userId: string,
): EntityLink[] {
  const listed = items.map(({__ref}) => asId(cache.readFieldByKey(__ref, 'id')))
  const missing = [...new Set(ids)].filter(id => !listed.includes(id))
  const keys = missing.flatMap(id => findCachedElementKey(cache, id) ?? [])
  return keys
    .filter(key => {
      const ownerId = asId(cache.readFieldByKey(key, 'ownerId'))
      if (!origin) return true
      return ownerId !== undefined && (ownerId === userId) === (origin === 'WORKS')
    })
    .map(__ref => ({__ref}))
}
