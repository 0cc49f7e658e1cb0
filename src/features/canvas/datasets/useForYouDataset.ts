import {useEffect, useMemo, useRef, useState} from 'react'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {onSignOut} from '@/data/repositories/session/onSignOut'
import {useForYouFeed} from '@/features/feeds'
import {CANVAS_PAGE_SIZE} from '../world/layout'
import {type CanvasDataset, toCanvasElements} from './canvasDataset'

const REQUEST_EVERY_MS = 900

/** Of the signed-in user: the longest list that a canvas has shown. */
let shownLast: readonly ElementTileItem[] = []
onSignOut(() => {
  shownLast = []
})

/**
 * The feed made for the user, on a canvas. It only ever changes to a longer list, and not at all once
 * the user has chosen a tile.
 */
export function useForYouDataset({enabled, isFrozen}: {enabled: boolean; isFrozen: boolean}) {
  const feed = useForYouFeed({
    enabled,
    pageSize: CANVAS_PAGE_SIZE,
    minimumInitialDataItems: CANVAS_PAGE_SIZE,
    requestPolicy: 'cache-and-network',
  })
  const live = toCanvasElements(feed.elements)
  const [elements, setElements] = useState(shownLast)
  if (enabled && !isFrozen && live.length > elements.length) setElements(live)
  useEffect(() => {
    if (elements.length > shownLast.length) shownLast = elements
  }, [elements])

  const dataset = useMemo(
    (): CanvasDataset | null =>
      elements.length > 0 ? {key: 'for-you:root', elements, seed: null, nextCursor: null} : null,
    [elements],
  )

  const lastRequest = useRef({count: 0, at: 0})
  function loadMore() {
    const {count, at} = lastRequest.current
    if (!feed.canFetchMore || (count === live.length && Date.now() - at < REQUEST_EVERY_MS)) return
    lastRequest.current = {count: live.length, at: Date.now()}
    feed.loadMore()
  }

  return {
    dataset,
    hasMore: feed.hasNextPage,
    isLoadingMore: feed.isFetchingMore || (feed.hasNextPage && !feed.canFetchMore),
    loadMore,
    isLoading: feed.loading,
    hasFailed: feed.error !== undefined,
    retry: feed.refresh,
  }
}
