import {useCallback, useState} from 'react'
import {type ImagePrefetchOptions, useImagePrefetch} from './useImagePrefetch'
import type {ViewableItem, ViewableItemsReport} from './viewability'

type ScrollAheadOptions<Item> = Omit<ImagePrefetchOptions<Item>, 'startIndex'> & {
  /** Another key stands for another list, which starts at the top. */
  resetKey?: string
  /** Loads nothing before the list has reported what is in view. */
  waitForViewable?: boolean
}

/** Keeps loading the block of pictures after the one in view. Give the result to the list. */
export function useScrollAheadImagePrefetch<Item>(
  items: readonly Item[],
  {
    enabled = true,
    limit = 6,
    resetKey,
    waitForViewable = false,
    ...options
  }: ScrollAheadOptions<Item>,
): ViewableItemsReport<Item> {
  const firstStart = waitForViewable ? undefined : 0
  const [ahead, setAhead] = useState({resetKey, startIndex: firstStart})
  const startIndex = ahead.resetKey === resetKey ? ahead.startIndex : firstStart

  useImagePrefetch(items, {
    ...options,
    enabled: enabled && startIndex !== undefined,
    limit,
    startIndex,
  })

  return useCallback(
    ({viewableItems}) => {
      const next = getScrollAheadPrefetchStartIndex(viewableItems, limit)
      setAhead(held =>
        held.resetKey === resetKey && held.startIndex === next
          ? held
          : {resetKey, startIndex: next},
      )
    },
    [limit, resetKey],
  )
}

/** The start of the block after the one that holds the furthest item in view. */
export function getScrollAheadPrefetchStartIndex(
  viewableItems: readonly Pick<ViewableItem<unknown>, 'index'>[],
  limit: number,
): number {
  const indices = viewableItems.map(({index}) => index).filter(index => index != null)
  if (indices.length === 0) return 0
  const step = Math.max(1, limit)
  return (Math.floor(Math.max(...indices) / step) + 1) * step
}
