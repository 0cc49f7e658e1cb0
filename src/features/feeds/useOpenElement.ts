import {useCallback} from 'react'
import type {InteractionSource} from '@/data/repositories/interactionSource'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {useOpenElementViewer} from '@/features/viewer'
import type {FeedPage} from './FeedPage'

type OpenElementOptions = {
  /** As the grid shows them. */
  elements: readonly ElementTileItem[]
  feed: {loadMore: () => void; hasNextPage: boolean}
  source: InteractionSource
  contextId?: string
  onOpenViewer: FeedPage['onOpenViewer']
}

/** Opens the viewer on a feed. Stays the same function, as grids want it. */
export function useOpenElement({
  elements,
  feed,
  source,
  contextId,
  onOpenViewer,
}: OpenElementOptions) {
  const {openById} = useOpenElementViewer({
    elements,
    loadMore: feed.loadMore,
    hasMore: feed.hasNextPage,
    userInteractionSource: source,
    interactionContextId: contextId,
    onNavigate: onOpenViewer,
  })
  return useCallback(({id}: ElementTileItem) => openById(id), [openById])
}
