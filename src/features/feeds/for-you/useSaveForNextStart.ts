import {useEffect, useRef} from 'react'
import type {PaginatedQueryResult} from '@/data/client/lists/paginatedQuery'
import type {ResultOf} from '@/data/operations/document'
import type {ForYouDetailedDocument} from '@/data/operations/feeds'
import {toElementTiles} from '@/data/repositories/mappers/elementTiles'
import {saveCachedForYouData} from '@/data/repositories/session/snapshots'
import {tilePrefetchSource} from '@/ui/images'
import {FEED_IMAGE_PREWARM_LIMIT, saveFeedImageUrls} from './feedImageUrls'

type ForYouData = ResultOf<typeof ForYouDetailedDocument>
type ForYouItem = NonNullable<ForYouData['forYou']>['items'][number]

/** Keeps the first page of each load, so that the next start has something to show. */
export function useSaveForNextStart(
  userId: string,
  {items, data, fetching, isPullingToRefresh}: PaginatedQueryResult<ForYouData, ForYouItem>,
) {
  const isSaved = useRef(false)

  useEffect(() => {
    const isSettled = !fetching && !isPullingToRefresh
    if (isSaved.current || !isSettled || !userId || !data || items.length === 0) return
    isSaved.current = true
    const firstTiles = toElementTiles(
      items.slice(0, FEED_IMAGE_PREWARM_LIMIT).map(({element}) => element),
    )
    saveFeedImageUrls(userId, firstTiles.map(tilePrefetchSource))
    saveCachedForYouData(userId, data)
  }, [userId, items, data, fetching, isPullingToRefresh])

  return {
    saveAgain() {
      isSaved.current = false
    },
  }
}
