import {useEffect} from 'react'
import {useClusterStore} from '@/data/repositories/clusterStore'
import {LONG_LIST_PAGE_SIZE} from '@/data/repositories/listSizes'
import type {ClusterSummary} from '@/data/repositories/records/clusters'
import {useRunOnReconnect} from '@/platform/connection/useRunOnReconnect'
import {useOpeningState} from '@/ui/sheets'
import {loadOwnCollections, type OwnCollection, useOwnCollectionStore} from './ownCollections'

/** The collection that elements are to leave: no target, but those within it come first. */
export type Origin = {clusterId: string; subClusters: readonly ClusterSummary[]}

/**
 * Where elements can go, null while nobody knows. Rows keep their places as long as the sheet is
 * open, since a finger may be on its way to one: new ones wait for the next time.
 */
export function useTargets(isOpen: boolean, origin?: Origin) {
  const collections = useOwnCollectionStore(own => own.collections)
  const deletedIds = useClusterStore(({deletedClusterIds}) => deletedClusterIds)
  useEffect(() => {
    if (isOpen) void loadOwnCollections()
  }, [isOpen])
  useRunOnReconnect(() => void loadOwnCollections(), isOpen)

  const isTarget = ({id}: ClusterSummary) => id !== origin?.clusterId && !deletedIds.includes(id)
  const latest: readonly OwnCollection[] | null = collections && [
    ...(origin?.subClusters ?? []),
    ...collections
      .filter(isTarget)
      .map(collection => ({...collection, subclusters: collection.subclusters?.filter(isTarget)})),
  ]
  const [opened] = useOpeningState(isOpen, () => latest)
  return {
    targets: opened ? inPlace(opened, latest ?? []) : latest,
    isTarget,
    /** The user has more collections than come in one go. */
    hasFurther: collections !== null && collections.length >= LONG_LIST_PAGE_SIZE,
    wereKnown: opened !== null,
  }
}

/** The rows of before, with what they say by now. */
function inPlace(rows: readonly OwnCollection[], latest: readonly OwnCollection[]) {
  const all = latest.flatMap(collection => [collection, ...(collection.subclusters ?? [])])
  const latestOf = new Map(all.map(collection => [collection.id, collection]))
  return rows.map(row => ({
    ...(latestOf.get(row.id) ?? row),
    subclusters: row.subclusters?.map(nested => latestOf.get(nested.id) ?? nested),
  }))
}
