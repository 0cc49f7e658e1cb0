import type {InteractionSource} from '@/data/repositories/interactionSource'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {useOpenInViewer} from '@/ui/opening'

type OpenElementOptions = {
  /** As the grid shows them. */
  elements: readonly ElementTileItem[]
  feed: {loadMore: () => void; hasNextPage: boolean}
  source: InteractionSource
  contextId?: string
}

/** Opens the viewer on a feed. Stays the same function, as grids want it. */
export function useOpenElement({elements, feed, source, contextId}: OpenElementOptions) {
  return useOpenInViewer({
    elements,
    loadMore: feed.loadMore,
    hasMore: feed.hasNextPage,
    userInteractionSource: source,
    interactionContextId: contextId,
  })
}
