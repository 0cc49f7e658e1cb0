import {withinSession} from '@/data/client/requests'
import type {ClusterSummary, NewCluster} from '@/data/repositories/records/clusters'
import {repositories} from '@/data/repositories/repositories'
import {onSignOut} from '@/data/repositories/session/onSignOut'
import {createStore} from '@/platform/createStore'

/** A collection with those within it. */
export type OwnCollection = ClusterSummary & {subclusters?: readonly ClusterSummary[]}

type OwnCollections = {
  /** As last loaded, for the sheets of all grids; null until they have come once. */
  collections: readonly OwnCollection[] | null
}

const UNKNOWN: OwnCollections = {collections: null}

export const useOwnCollectionStore = createStore<OwnCollections>(() => UNKNOWN)
onSignOut(() => useOwnCollectionStore.setState(UNKNOWN))

/** Lists that were asked for before the last creation do not know of it. */
let creationCount = 0

export async function loadOwnCollections() {
  const countBefore = creationCount
  try {
    const collections = await repositories.profile.getCollections(null)
    const complete = await withAllSubclusters(collections)
    if (creationCount === countBefore) useOwnCollectionStore.setState({collections: complete})
  } catch {
    // Those from before still serve.
  }
}

/** Phones send few questions at a time. The user's own must not wait behind dozens of these. */
const MOST_AT_A_TIME = 4

async function withAllSubclusters(collections: readonly ClusterSummary[]) {
  const complete: OwnCollection[] = [...collections]
  const left = collections.entries()
  async function goThrough() {
    for (const [place, collection] of left) {
      complete[place] = await withinSession(withSubclusters(collection))
    }
  }
  await Promise.all(Array.from({length: MOST_AT_A_TIME}, goThrough))
  return complete
}

async function withSubclusters(collection: ClusterSummary): Promise<OwnCollection> {
  const {id, hasSubClusters} = collection
  if (!hasSubClusters) return collection
  const {collections} = useOwnCollectionStore.getState()
  const subclusters = await repositories.cluster
    .getSubclusters(id)
    .catch(() => collections?.find(known => known.id === id)?.subclusters)
  return {...collection, subclusters}
}

/** It is there the next time, even if nothing can be loaded then: nobody would make it twice. */
export async function createCollection(cluster: NewCluster): Promise<string> {
  const id = await repositories.cluster.createCluster(cluster)
  creationCount += 1
  const {name, isPrivate, parentClusterId} = cluster
  const created = {id, name, isPrivate, elementCount: 0, cover: null, isPinned: false}
  const addTo = (others: readonly ClusterSummary[] = []) => [
    created,
    ...others.filter(other => other.id !== id),
  ]
  const addWithin = (parent: OwnCollection) =>
    parent.id === parentClusterId ? {...parent, subclusters: addTo(parent.subclusters)} : parent

  useOwnCollectionStore.setState(({collections}) => ({
    collections: collections && (parentClusterId ? collections.map(addWithin) : addTo(collections)),
  }))
  return id
}
