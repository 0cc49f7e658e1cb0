import type {ElementTileItem} from '@/data/repositories/records/elements'
import {recall, remember, tileOfSeed} from '../elements'
import {MAX_INVENTED_ELEMENTS, clusterElementId, clusterElementSeed} from './listedClusters'
import {changeOwnCluster, liveClusters, ownClusterMeta} from './ownClusters'
import {getPublicCluster} from './publicClusters'

const UNKNOWN_CLUSTER_SIZE = 18
const VIDEO_INDEX = 2

const lists = new Map<string, ElementTileItem[]>()

/** The list is invented when somebody first looks, and from then on only changed. */
export function mockClusterElements(id: string): ElementTileItem[] {
  const known = lists.get(id)
  if (known) return known

  const list = Array.from({length: inventedSize(id)}, (_, index) =>
    remember(
      tileOfSeed(clusterElementId(id, index), clusterElementSeed(id, index), index === VIDEO_INDEX),
    ),
  )
  lists.set(id, list)
  return list
}

function inventedSize(id: string): number {
  const own = ownClusterMeta(id)
  if (own) return own.initialCount
  return Math.min(MAX_INVENTED_ELEMENTS, getPublicCluster(id)?.elementCount ?? UNKNOWN_CLUSTER_SIZE)
}

export function addClusterElements(id: string, elements: ElementTileItem[]) {
  lists.set(id, inFront(elements, mockClusterElements(id)))
}

/** An element stands in a list once. */
export function inFront(added: ElementTileItem[], list: ElementTileItem[]): ElementTileItem[] {
  return [
    ...added,
    ...without(
      list,
      added.map(({id}) => id),
    ),
  ]
}

/** Unknown elements, and those that the cluster holds already, are left out. */
export function connectToCluster(id: string, elementIds: string[]) {
  const held = new Set(mockClusterElements(id).map(element => element.id))
  const added = elementIds.filter(elementId => !held.has(elementId)).flatMap(e => recall(e) ?? [])
  addClusterElements(id, added)
}

export function removeFromCluster(id: string, elementIds: string[]) {
  lists.set(id, without(mockClusterElements(id), elementIds))
}

export function moveBetweenClusters(fromId: string, toId: string, elementIds: string[]) {
  const moved = mockClusterElements(fromId).filter(({id}) => elementIds.includes(id))
  removeFromCluster(fromId, elementIds)
  addClusterElements(toId, moved)
}

export function reorderClusterElements(id: string, orderedIds: string[]) {
  lists.set(id, inOrder(mockClusterElements(id), orderedIds))
}

export function removeElementFromAllClusters(elementId: string) {
  for (const [id, list] of lists) lists.set(id, without(list, [elementId]))
}

export function isInMyClusters(elementId: string): boolean {
  return liveClusters().some(({id}) => mockClusterElements(id).some(e => e.id === elementId))
}

export function deleteMockCluster(id: string) {
  changeOwnCluster(id, {deleted: true})
  lists.delete(id)
}

function without(list: ElementTileItem[], elementIds: string[]) {
  const removed = new Set(elementIds)
  return list.filter(({id}) => !removed.has(id))
}

/** The named elements come first, in the given order; the others follow as before. */
export function inOrder(list: ElementTileItem[], orderedIds: string[]): ElementTileItem[] {
  const byId = new Map(list.map(element => [element.id, element]))
  return [...orderedIds.flatMap(id => byId.get(id) ?? []), ...without(list, orderedIds)]
}
