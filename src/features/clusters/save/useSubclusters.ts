import {useEffect, useState} from 'react'
import type {ClusterSummary} from '@/data/repositories/records/clusters'
import {repositories} from '@/data/repositories/repositories'

export type Subclusters = Readonly<Record<string, readonly ClusterSummary[]>>

/** What lies within each collection, by its id. Known ones show until all have come anew. */
export function useSubclusters(
  collections: readonly ClusterSummary[],
  isShown: boolean,
): Subclusters {
  const [subclusters, setSubclusters] = useState<Subclusters>({})
  const parentIds = collections
    .filter(({hasSubClusters}) => hasSubClusters)
    .map(({id}) => id)
    .join(' ')

  useEffect(() => {
    if (!isShown || !parentIds) return
    let isWanted = true
    const lists = parentIds
      .split(' ')
      .map(async id => [id, await repositories.cluster.getSubclusters(id)] as const)
    Promise.all(lists)
      .then(entries => isWanted && setSubclusters(Object.fromEntries(entries)))
      // The trees that are missing are no reason to bother who wants to save something.
      .catch(() => {})
    return () => {
      isWanted = false
    }
  }, [parentIds, isShown])

  return subclusters
}
