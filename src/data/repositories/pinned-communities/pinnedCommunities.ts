import {persistently} from '@/data/client/lists/persistently'
import {withinSession} from '@/data/client/requests'
import {createStore} from '@/platform/createStore'
import {isRecord, isText} from '@/platform/isRecord'
import {getStorage, readJson, writeJson} from '@/platform/storage'
import type {Community} from '../records/communities'
import {repositories} from '../repositories'
import {onSignOut} from '../session/onSignOut'
import {
  type Catalog,
  EMPTY_CATALOG,
  type PinnedCommunity,
  toPinned,
  withKnown,
  withMembership,
  withServerList,
} from './catalog'

type PinnedCommunities = {
  /** Those the user has joined, the own ones first. */
  mine: readonly PinnedCommunity[]
  others: readonly PinnedCommunity[]
  /** False until a list is known. */
  ready: boolean
}

const storage = getStorage('community-picker')

let catalog = readCatalog()
let running: Promise<void> | null = null
/** Grows with every change of a membership: a list asked for before one may not know of it. */
let changes = 0

const usePinnedStore = createStore<PinnedCommunities>(() => present(catalog.known.size > 0))

export function usePinnedCommunities(): PinnedCommunities {
  return usePinnedStore(communities => communities)
}

/** As far as this phone knows. */
export function hasLeftCommunity(id: string): boolean {
  const {mine, ready} = usePinnedStore.getState()
  return ready && mine.every(community => community.id !== id)
}

/** Takes over the service's list; callers meanwhile share the request. Never rejects. */
export function syncPinnedCommunities(): Promise<void> {
  const sync = (running ??= takeServerList()
    // What is known stays.
    .catch(() => {})
    .finally(() => {
      if (running === sync) running = null
    }))
  return sync
}

async function takeServerList() {
  const changesBefore = changes
  const list = await withinSession(persistently(() => repositories.communities.listCommunities()))
  if (changes !== changesBefore) return takeServerList()
  publish(withServerList(catalog, list))
}

/** What the service finds; null if it could not be asked. */
export async function searchCommunities(query: string): Promise<PinnedCommunity[] | null> {
  try {
    const found = await withinSession(repositories.communities.listCommunities(query))
    const communities = found.map(toPinned)
    catalog = withKnown(catalog, communities)
    return communities
  } catch {
    return null
  }
}

/** To be called once the service has agreed. */
export function notePinnedMembership(community: Community, isMember: boolean) {
  changes++
  publish(withMembership(catalog, community, isMember))
}

function publish(next: Catalog) {
  catalog = next
  writeJson(storage, 'order', catalog.order)
  writeJson(storage, 'others', catalog.others)
  writeJson(storage, 'catalog', [...catalog.known.values()])
  usePinnedStore.setState(present(true))
}

function present(ready: boolean): PinnedCommunities {
  const communitiesOf = (ids: readonly string[]) => ids.flatMap(id => catalog.known.get(id) ?? [])
  return {mine: communitiesOf(catalog.order), others: communitiesOf(catalog.others), ready}
}

function readCatalog(): Catalog {
  const known = new Map(readList('catalog', isPinned).map(community => [community.id, community]))
  const order = readList('order', isText).filter(id => known.has(id))
  const others = readList('others', isText).filter(id => known.has(id) && !order.includes(id))
  return {known, order, others}
}

function readList<Item>(key: string, isSound: (item: unknown) => item is Item): Item[] {
  const stored = readJson(storage, key)
  return Array.isArray(stored) ? stored.filter(isSound) : []
}

function isPinned(community: unknown): community is PinnedCommunity {
  return isRecord(community) && isText(community.id) && isText(community.name)
}

onSignOut(() => {
  running = null
  catalog = EMPTY_CATALOG
  for (const key of storage.getAllKeys()) storage.remove(key)
  usePinnedStore.setState(present(false))
})
