import {useCallback} from 'react'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import type {FeedPage} from './FeedPage'

/** Stays the same function, as grids want it. */
export function useOpenElement(onOpenViewer: FeedPage['onOpenViewer']) {
  return useCallback(({id}: ElementTileItem) => onOpenViewer({elementId: id}), [onOpenViewer])
}
