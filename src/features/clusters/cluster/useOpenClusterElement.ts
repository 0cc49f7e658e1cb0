import type {ClusterDetailsInfo} from '@/data/repositories/records/clusters'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {useOpenInViewer} from '@/ui/opening'
import {clusterAttribution} from './clusterAttribution'

type OpenClusterElementOptions = {
  elements: readonly ElementTileItem[]
  list: {fetchMore: () => unknown; hasNextPage: boolean}
  cluster: Pick<ClusterDetailsInfo, 'id' | 'canEdit'>
}

/** Opens the viewer on elements of a collection. Stays the same function, as grids want it. */
export function useOpenClusterElement({elements, list, cluster}: OpenClusterElementOptions) {
  const {source, contextId} = clusterAttribution(cluster)
  return useOpenInViewer({
    elements,
    loadMore: list.fetchMore,
    hasMore: list.hasNextPage,
    userInteractionSource: source,
    interactionContextId: contextId,
    source: cluster.canEdit ? {kind: 'collection', collectionId: cluster.id} : undefined,
  })
}
