import {useMemo} from 'react'
import {useLiveAnswer} from '@/data/client/useLiveAnswer'
import {ClusterDetailsDocument} from '@/data/operations/clusters'
import {useClusterStore} from '@/data/repositories/clusterStore'
import {mapClusterDetails, mapSubcluster} from '@/data/repositories/mappers/clusters'
import {mapReadable} from '@/data/repositories/mappers/mapReadable'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {useRunOnReturn} from '@/platform/pages/useRunOnReturn'
import {useLastPresent} from '@/platform/useLastPresent'

/** Everything about a collection but its elements. */
export function useClusterDetails(clusterId: string) {
  const userId = useCurrentUser()?.id ?? ''
  const isPinned = useIsPinned(clusterId)
  const isPaused = !clusterId || !userId
  const {data, error, fetching, stale, askAgain} = useLiveAnswer(
    ClusterDetailsDocument,
    {id: clusterId, userId},
    {pause: isPaused},
  )
  useRunOnReturn(askAgain, !isPaused)

  // A failed refresh brings no data, and what is on show stays.
  const last = useLastPresent(data?.cluster ?? null)
  const details = last?.id === clusterId ? last : null
  const cluster = useMemo(
    () => details && mapClusterDetails(details, userId, isPinned),
    [details, userId, isPinned],
  )
  const deletedIds = useClusterStore(({deletedClusterIds}) => deletedClusterIds)
  const subClusters = useMemo(() => {
    const rows = mapReadable(details?.subClusters?.items, mapSubcluster)
    return rows.filter(({id}) => !deletedIds.includes(id))
  }, [details, deletedIds])
  const isUnknown = data?.cluster === null && !fetching && !stale && !error
  // The page may stand in another tab than the one where the user deleted the collection.
  const isMissing = isUnknown || deletedIds.includes(clusterId)
  return {cluster, subClusters, isMissing, error, askAgain}
}

/**
 * The service tells this only of listed collections, so the list that it was opened from does. Both
 * are remembered here: lists drop a change that they have caught up with, and others may be opened.
 */
function useIsPinned(clusterId: string): boolean {
  const {pinnedClusterOverrides, selectedCluster} = useClusterStore(store => store)
  const pinnedHere = useLastPresent(pinnedClusterOverrides[clusterId] ?? null)
  const wasPinned = useLastPresent(
    selectedCluster?.id === clusterId ? selectedCluster.isPinnedToUserProfile : null,
  )
  return pinnedHere ?? wasPinned ?? false
}
