import type {ClusterSummary} from '@/data/repositories/records/clusters'
import {repositories} from '@/data/repositories/repositories'
import {onSignOut} from '@/data/repositories/session/onSignOut'
import {useClusterStore} from '../clusterStore'

type Known = {collections: readonly ClusterSummary[]}

/** As last loaded, from whichever grid, so that the sheet never comes up empty twice. */
let known: Known = {collections: []}
onSignOut(() => {
  known = {collections: []}
})

export function knownCollections(): readonly ClusterSummary[] {
  const {deletedClusterIds} = useClusterStore.getState()
  return known.collections.filter(({id}) => !deletedClusterIds.includes(id))
}

export async function loadCollections(): Promise<readonly ClusterSummary[]> {
  const asker = known
  // Their user may leave before they come.
  asker.collections = await repositories.profile.getCollections(null)
  return knownCollections()
}

/** A new one is there the next time, even if they cannot be loaded then: nobody would make it twice. */
export function noteNewCollection(id: string, name: string) {
  const collection = {id, name, elementCount: 0, cover: null, isPinned: false}
  known.collections = [collection, ...known.collections.filter(other => other.id !== id)]
}
