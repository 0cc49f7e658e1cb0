import {useCallback} from 'react'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {elementViewerRouteParams, useOpenElementViewer} from '@/features/viewer'
import {Routes} from '@/platform/routes'
import {useOpenPage} from '@/platform/useOpenPage'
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
  const openPage = useOpenPage()
  const {openById} = useOpenElementViewer({
    elements,
    loadMore: list.fetchMore,
    hasMore: list.hasNextPage,
    userInteractionSource: source,
    interactionContextId: contextId,
    source: {kind: 'collection', collectionId: contextId},
    onNavigate: opening => openPage(Routes.ELEMENTS_VIEWER, elementViewerRouteParams(opening)),
  })
  return useCallback(({id}: ElementTileItem) => openById(id), [openById])
}
