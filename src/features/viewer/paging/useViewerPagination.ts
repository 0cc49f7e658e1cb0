import {useEffect, useRef} from 'react'
import type {ElementViewerState} from '@/ui/opening'

const VIEWER_PAGINATION_THRESHOLD = 5

/**
 * Asks the list that opened the viewer for more before its end is there. A page that failed or
 * was short is asked for again when the user goes on; lists say no while they are busy.
 */
export function useViewerPagination({
  elements: {length},
  currentIndex,
  loadMore,
  hasMore,
}: ElementViewerState) {
  const askedAt = useRef(-1)

  useEffect(() => {
    if (length - currentIndex > VIEWER_PAGINATION_THRESHOLD) {
      askedAt.current = -1
    } else if (hasMore && loadMore && currentIndex > askedAt.current) {
      askedAt.current = currentIndex
      loadMore()
    }
  }, [length, currentIndex, loadMore, hasMore])
}
