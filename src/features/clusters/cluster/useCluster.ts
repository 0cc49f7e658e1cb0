import {toAppError} from '@/data/client/appError'
import {CLUSTER_ELEMENT_PAGE_SIZE} from '@/data/client/pageSizes'
import {useRunAfterUploads} from '@/features/uploads'
import {useClusterDetails} from './useClusterDetails'
import {useClusterElements} from './useClusterElements'

/** A collection with what it holds. Both are asked for again whenever the user comes back to it. */
export function useCluster(clusterId: string) {
  const {cluster, subClusters, isMissing, error, askAgain} = useClusterDetails(clusterId)
  const list = useClusterElements(clusterId)
  useRunAfterUploads(() => cluster?.canEdit && askAgain())

  /** Without losing the user's place in a long list. */
  function revalidate() {
    askAgain()
    list.revalidate()
  }

  /** After a change: a short list stays on show meanwhile, a long one starts anew. */
  function refresh() {
    askAgain()
    if (list.elements.length >= CLUSTER_ELEMENT_PAGE_SIZE) list.refresh()
    else list.revalidate()
  }

  const isGone = list.error !== undefined && toAppError(list.error).kind === 'notFound'
  return {
    cluster,
    subClusters,
    list,
    notFound: isMissing || isGone,
    error,
    refresh,
    revalidate,
  }
}
