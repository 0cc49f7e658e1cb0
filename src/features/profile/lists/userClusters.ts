import type {ProfileCluster} from '@/data/operations/clusterLists'
import {mapClusterListItem} from '@/data/repositories/mappers/clusters'
import {mapReadable} from '@/data/repositories/mappers/mapReadable'
import type {ClusterSummary} from '@/data/repositories/records/clusters'

type ChangesHere = {
  pinnedClusterOverrides: Readonly<Record<string, boolean>>
  deletedClusterIds: readonly string[]
}

/** The pinned ones first, with what the user has changed since the service was asked. */
export function arrangeUserClusters(
  clusters: readonly ProfileCluster[],
  {pinnedClusterOverrides, deletedClusterIds}: ChangesHere,
): ClusterSummary[] {
  const collections = mapReadable(clusters, mapClusterListItem)
    .filter(({id}) => !deletedClusterIds.includes(id))
    .map(collection => ({
      ...collection,
      isPinned: pinnedClusterOverrides[collection.id] ?? collection.isPinned,
    }))
  return [
    ...collections.filter(({isPinned}) => isPinned),
    ...collections.filter(({isPinned}) => !isPinned),
  ]
}

/** Those whose pin the service now knows of. */
export function caughtUpClusterIds(
  clusters: readonly ProfileCluster[],
  {pinnedClusterOverrides}: Pick<ChangesHere, 'pinnedClusterOverrides'>,
): string[] {
  return clusters.flatMap(({id, isPinnedToUserProfile}) =>
    isPinnedToUserProfile != null && isPinnedToUserProfile === pinnedClusterOverrides[id] ? id : [],
  )
}
