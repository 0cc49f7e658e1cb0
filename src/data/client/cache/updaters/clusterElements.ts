import {CLUSTER_ELEMENT_PAGE_SIZE} from '../../pageSizes'
import type {EntityLink, UpdaterCache} from '../config'
import {ELEMENT_ENTITY_TYPENAMES, findCachedElementKey} from './elementTypenames'
import {asId, asIds, asNumber, asRecord, asText, type Input, inputOf} from './input'
import {changeList, changePage, changeStatistics, isFirstPage, takeOffFound} from './lists'
import {profilePagesOf} from './profileLists'

type Connection = {
  readonly element?: EntityLink | null
}

/** Elements come into clusters and leave them: counts, covers and the clusters' own lists. */
export function updateElementConnectionClustersOptimistically(
  cache: UpdaterCache,
  variables: unknown,
) {
  const input = inputOf(variables)
  const elementIds = asIds(input.elementIds)
  const toConnect = asIds(input.clusterIdsToConnect)
  if (elementIds.length === 0) return

  const [onlyId] = elementIds.length === 1 && toConnect.length > 0 ? elementIds : []
  const cover = onlyId === undefined ? undefined : deriveClusterCoverFromElement(cache, onlyId)
  for (const clusterId of asIds(input.clusterIdsToDisconnect)) {
    removeFromList(cache, clusterId, elementIds)
    takeOffFound(cache, {clusterId}, elementIds)
    updateClusterEntitiesOptimistically(cache, clusterId, -elementIds.length, elementIds)
  }
  for (const clusterId of toConnect) {
    addToList(cache, clusterId, elementIds)
    updateClusterEntitiesOptimistically(cache, clusterId, elementIds.length, elementIds, cover)
  }
}

type Cover = {
  readonly elementId: string
  readonly url: string
  readonly hash: string
  /** What some do not want to see of it. */
  readonly contentFlags: Input
}

function updateClusterEntitiesOptimistically(
  cache: UpdaterCache,
  clusterId: string,
  change: number,
  elementIds: readonly string[],
  cover?: Cover,
) {
  const cluster = `Cluster:${clusterId}`
  const count = asNumber(cache.readFieldByKey(cluster, 'numberOfElements'))
  if (count !== undefined) {
    const numberOfElements = cache.count(cluster, count, change)
    const coverId = asText(cache.readFieldByKey(cluster, 'coverImageElementId'))
    const losesCover =
      numberOfElements === 0 || (coverId !== undefined && elementIds.includes(coverId))
    const newCover = losesCover ? NO_COVER : count === 0 && cover ? clusterCover(cover) : {}
    cache.writeEntityByKey(cluster, {numberOfElements, ...newCover})
  }

  const card = `ClusterCard:${clusterId}`
  const cardCount = asNumber(cache.readFieldByKey(card, 'numberOfElements'))
  if (cardCount === undefined) return
  const numberOfElements = cache.count(card, cardCount, change)
  cache.writeEntityByKey(card, {
    numberOfElements,
    ...(numberOfElements === 0 && {coverImage: null}),
    ...(cardCount === 0 && numberOfElements > 0 && cover && {coverImage: cardCover(cover)}),
  })
}

const NO_COVER = {coverImageUrl: null, coverImage: null, cover: null, coverImageElementId: null}

function clusterCover({elementId, url, hash, contentFlags}: Cover) {
  return {
    coverImageUrl: url,
    coverImage: {__typename: 'Image', hash, url},
    cover: {__typename: 'StaticImage', url, blurHash: hash, ...contentFlags},
    coverImageElementId: elementId,
  }
}

function cardCover({url, hash}: Cover) {
  return {__typename: 'CoverImage', hash, isNotSafeForWork: false, url}
}

function deriveClusterCoverFromElement(cache: UpdaterCache, elementId: string): Cover | undefined {
  for (const typename of ELEMENT_ENTITY_TYPENAMES) {
    const read = (field: string) => cache.readFieldByKey(`${typename}:${elementId}`, field)
    const image = asRecord(read('image') ?? read('media'))
    const url = asText(asRecord(image.thumbnail).url ?? image.url ?? image.mp4ThumbnailUrl)
    if (!url) continue

    const flag = (name: string) => image[name] ?? read(name) ?? null
    return {
      elementId,
      url,
      hash: asText(image.hash ?? image.blurHash) ?? '',
      contentFlags: {
        aiGenerated: flag('aiGenerated'),
        notSafeForWorkStatus: flag('notSafeForWorkStatus'),
      },
    }
  }
  return undefined
}

export function updateClusterFollowState(cache: UpdaterCache, variables: unknown, follow: boolean) {
  const {clusterId, userId} = inputOf(variables)
  const key = `Cluster:${asId(clusterId)}`
  if (cache.readFieldByKey(key, 'id') !== undefined) {
    cache.writeEntityByKey(key, {isFollowed: follow})
  }
  changeStatistics(cache, userId, 'numberOfFollowedClusters', follow ? 1 : -1)
}

/** Wherever the user has read on to, as that page is not asked for again. */
function removeFromList(cache: UpdaterCache, clusterId: string, elementIds: readonly string[]) {
  for (const key of pagesOf(cache, clusterId)) {
    changePage<Connection>(cache, key, connections => {
      const others = connections.filter(connection => {
        const id = elementIdOf(cache, connection)
        return id !== undefined && !elementIds.includes(id)
      })
      if (!isFirstPage(key) && others.length === connections.length) return undefined
      return {items: others, countChange: -elementIds.length}
    })
  }
}

/** The elements saved last stand first. */
function addToList(cache: UpdaterCache, clusterId: string, elementIds: readonly string[]) {
  const args = {clusterId, meta: {pageSize: CLUSTER_ELEMENT_PAGE_SIZE}}
  changeList<Connection>(cache, 'elements', args, connections => {
    const listed = connections.map(({element}) => element?.__ref)
    const added = elementIds
      .flatMap(id => findCachedElementKey(cache, id) ?? [])
      .filter(key => !listed.includes(key))
      .map(key => ({__typename: 'Connection', element: {__ref: key}}))
    return {items: [...added, ...connections], countChange: elementIds.length}
  })
}

/** A rearranged element is where it was put, on whichever page, also when the cluster opens again. */
export function updateClusterForReorderedElement(cache: UpdaterCache, variables: unknown) {
  const input = inputOf(variables)
  const clusterId = asId(input.clusterId)
  const movedId = asId(input.elementId)
  const movedKey = movedId && findCachedElementKey(cache, movedId)
  if (!movedKey || clusterId === undefined) return

  const element = {__ref: movedKey}
  const idBefore = asId(input.insertAfterElementId)
  const connection = {__typename: 'Connection', element}
  moveWithin(cache, pagesOf(cache, clusterId), connection, idBefore)
  moveWithin(cache, profilePagesOf(cache, clusterId), element, idBefore)
}

function moveWithin(
  cache: UpdaterCache,
  pages: string[],
  moved: Connection | EntityLink,
  idBefore: string | undefined,
) {
  const movedId = elementIdOf(cache, moved)
  let isPlaced = false
  for (const page of pages.reverse()) {
    changePage<Connection | EntityLink>(cache, page, items => {
      // Deleted ones have no id any more.
      const others = items.filter(
        other => ![undefined, movedId].includes(elementIdOf(cache, other)),
      )
      const place = others.findIndex(other => elementIdOf(cache, other) === idBefore) + 1
      if (place > 0 || (idBefore === undefined && isFirstPage(page))) {
        isPlaced = true
        return {items: [...others.slice(0, place), moved, ...others.slice(place)], countChange: 0}
      }
      // On a page behind its new place it may stay: lists show nothing twice.
      const isTakenOff = isPlaced && others.length < items.length
      return isTakenOff ? {items: others, countChange: 0} : undefined
    })
  }
}

function elementIdOf(cache: UpdaterCache, item: Connection | EntityLink): string | undefined {
  const element = '__ref' in item ? item : item.element
  return element ? asId(cache.readFieldByKey(element.__ref, 'id')) : undefined
}

function pagesOf(cache: UpdaterCache, clusterId: string): string[] {
  const asked = `"clusterId":${JSON.stringify(clusterId)}`
  return cache.rootFieldKeys('elements').filter(key => key.includes(asked))
}
