import type {ElementTileItem} from '@/data/repositories/records/elements'
import {useOpenInViewer} from '@/features/viewer'
import type {clusterAttribution} from './clusterAttribution'

type OpenClusterElementOptions = {
  elements: readonly ElementTileItem[]
  list: {fetchMore: () => unknown; hasNextPage: boolean}
  attribution: ReturnType<typeof clusterAttribution>
}

/** Opens the viewer on elements of a collection. Stays the same function, as grids want it. */
export function useOpenClusterElement({
  elements,
  list,
  attribution: {source, contextId},
}: OpenClusterElementOptions) {
  return useOpenInViewer({
    elements,
    loadMore: list.fetchMore,
    hasMore: list.hasNextPage,
    userInteractionSource: source,
    interactionContextId: contextId,
    source: {kind: 'collection', collectionId: contextId},
  })
}
