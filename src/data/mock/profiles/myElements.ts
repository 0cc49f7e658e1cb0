import type {ElementTileItem} from '@/data/repositories/records/elements'
import type {ProfileSearchFilters} from '@/data/repositories/records/users'
import {MOCK_ELEMENT_COUNT, MOCK_NEW_ACCOUNT} from '@/platform/config'
import {elementTagAt} from '../clusters/clusterDetails'
import {inFront, inOrder, mockClusterElements} from '../clusters/clusterElements'
import {liveClusters} from '../clusters/ownClusters'
import {recall, remember, tileOfSeed} from '../elements'
import {SEED_POOL, seedFrom} from '../seeds'

let myElements: ElementTileItem[] | null = null

/** What the signed-in user shows on the profile, newest first. */
export function getMyElements(): ElementTileItem[] {
  myElements ??= Array.from({length: MOCK_NEW_ACCOUNT ? 0 : (MOCK_ELEMENT_COUNT ?? 13)}, (_, i) =>
    remember(tileOfSeed(`me-el-${i}`, seedFrom(SEED_POOL, 5 * i + 2), i === 0 || i === 3)),
  )
  return myElements
}

export function addMyElements(tiles: ElementTileItem[]) {
  myElements = inFront(tiles, getMyElements())
}

export function isMyProfileElement(elementId: string): boolean {
  return getMyElements().some(({id}) => id === elementId)
}

export function removeMyElement(elementId: string) {
  myElements = getMyElements().filter(({id}) => id !== elementId)
}

/** Unknown elements, and those on the profile already, are left out. */
export function saveToMyProfile(elementIds: string[]) {
  addMyElements(elementIds.filter(id => !isMyProfileElement(id)).flatMap(id => recall(id) ?? []))
}

export function reorderMyElements(orderedIds: string[]) {
  myElements = inOrder(getMyElements(), orderedIds)
}

/** The profile's, and in front of them what was saved to the own collections only. */
export function getAllMyElements(): ElementTileItem[] {
  const saved = liveClusters().flatMap(({id: clusterId}) =>
    mockClusterElements(clusterId).filter(({id}) => !id.startsWith(`${clusterId}-el-`)),
  )
  const known = new Map([...saved, ...getMyElements()].map(element => [element.id, element]))
  return [...known.values()]
}

/** Of everything there is to find, only notes have words of their own. */
export function findMyNotes(term: string): ElementTileItem[] {
  const wanted = term.trim().toLowerCase()
  if (!wanted) return []
  return getAllMyElements().filter(
    ({text}) => text?.kind === 'note' && text.body.toLowerCase().includes(wanted),
  )
}

type SearchOptions = Partial<ProfileSearchFilters>

export function searchMyElements(
  term: string,
  {elementType = 'all', sortBy = 'relevance'}: SearchOptions = {},
): ElementTileItem[] {
  const wanted = term.trim().toLowerCase()
  if (!wanted) return []
  const found = getMyElements().filter(
    (tile, place) =>
      (tile.text?.body.toLowerCase() ?? elementTagAt(place)).includes(wanted) &&
      isOfType(tile, elementType),
  )
  if (sortBy === 'newest') return found.reverse()
  if (sortBy === 'mostPopular') return found.sort((a, b) => popularity(b) - popularity(a))
  return found
}

function isOfType({isVideo, text}: ElementTileItem, type: SearchOptions['elementType']): boolean {
  if (type === 'all') return true
  if (type === 'videos') return isVideo
  if (type === 'urls') return text?.kind === 'url'
  if (type === 'notes') return text?.kind === 'note'
  return !isVideo && !text
}

function popularity({id}: ElementTileItem): number {
  let hash = 7
  for (let at = 0; at < id.length; at++) hash = (Math.imul(hash, 31) + id.charCodeAt(at)) >>> 0
  return hash
}
