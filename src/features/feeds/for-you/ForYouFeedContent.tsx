import {useEffect, useEffectEvent, useMemo} from 'react'
import {useLookFurther} from '@/data/client/lists/useLookFurther'
import {INTERACTION_SOURCE} from '@/data/repositories/interactionSource'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {useTabListReselect} from '@/platform/tab-bar/useTabListReselect'
import {FeedEmptyState, FeedErrorState, MasonrySkeleton, useOthersElements} from '@/ui/feed'
import {tilePrefetchSource} from '@/ui/images'
import {
  IMPRESSION_VIEWABILITY_CONFIG,
  useAcknowledgeForYouViewedOnDeparture,
  useImpressionTracking,
} from '@/ui/impressions'
import {useScrollAheadImagePrefetch} from '@/ui/lists'
import {FeedGrid} from '../FeedGrid'
import type {FeedPage} from '../FeedPage'
import {useOpenElement} from '../useOpenElement'
import {ForYouFeedSkeleton} from './ForYouFeedSkeleton'
import {useForYouFeed} from './useForYouFeed'

const PREFETCHED_AHEAD = 12

export type ForYouFeedContentProps = FeedPage & {
  /** The feed was begun anew, and what was saved of the old one is outdated. */
  isReturnReload: boolean
  /** Whether nothing has come, be it that there is nothing or that it failed. */
  onBlank: (isBlank: boolean) => void
}

export function ForYouFeedContent({
  isReturnReload,
  onBlank,
  pagerActive,
  ...grid
}: ForYouFeedContentProps) {
  const feed = useForYouFeed({isActive: pagerActive, ignorePersistedFeed: isReturnReload})
  const elements = useOthersElements(feed.elements)
  const isLookingFurther = useLookFurther(
    {
      ...feed,
      fetching: feed.loading,
      hasNextPage: feed.hasNextPage && !feed.hasGivenUp,
      fetchMore: feed.loadMore,
    },
    // One that is truly empty waits for the service to fill it.
    elements.length === 0 && feed.elements.length > 0,
  )
  const {scrollY} = useTabListReselect({...grid, pagerActive, refresh: feed.refresh})
  const openElement = useOpenElement({
    elements,
    feed,
    source: INTERACTION_SOURCE.ForYou,
  })
  const viewabilityPairs = useForYouViewability(elements, pagerActive)

  const isEmpty = elements.length === 0
  const isLoading = feed.loading || isLookingFurther
  const reportBlank = useEffectEvent(onBlank)
  useEffect(() => reportBlank(isEmpty && !isLoading), [isEmpty, isLoading])

  if (isEmpty && isLoading) return <MasonrySkeleton topInset={grid.headerHeight} />
  if (feed.isFirstPageMissing) {
    return (
      <FeedErrorState
        topInset={grid.headerHeight}
        titleKey="home.forYouErrorTitle"
        subtitleKey="home.forYouErrorSubtitle"
        onRetry={feed.refresh}
      />
    )
  }
  if (isEmpty) {
    return (
      <FeedEmptyState
        topInset={grid.headerHeight}
        subtitleKey="home.feedEmptyStateSubtitleForYou"
      />
    )
  }
  return (
    <FeedGrid
      {...grid}
      elements={elements}
      attribution={{source: INTERACTION_SOURCE.ForYou}}
      hintsAtHolding
      onPressElement={openElement}
      isRefreshing={feed.isPullingToRefresh}
      onRefresh={feed.refresh}
      onEndReached={feed.loadMore}
      scrollY={scrollY}
      viewabilityPairs={viewabilityPairs}
      footer={feed.showTailSkeletons ? renderSkeleton : null}
    />
  )
}

const renderSkeleton = (shortfalls: readonly number[]) => (
  <ForYouFeedSkeleton shortfalls={shortfalls} />
)

/** Everyone who wants to know how far the user has come. */
function useForYouViewability(elements: readonly ElementTileItem[], isShown: boolean) {
  const impressions = useImpressionTracking<ElementTileItem>({
    enabled: isShown,
    userInteractionSource: INTERACTION_SOURCE.ForYou,
  })
  const prefetchAhead = useScrollAheadImagePrefetch(elements, {
    enabled: isShown,
    limit: PREFETCHED_AHEAD,
    defer: false,
    waitForViewable: true,
    getUri: tilePrefetchSource,
  })
  const acknowledge = useAcknowledgeForYouViewedOnDeparture<ElementTileItem>(
    isShown,
    elements[0]?.id,
  )

  return useMemo(
    () => [
      {viewabilityConfig: IMPRESSION_VIEWABILITY_CONFIG, onViewableItemsChanged: prefetchAhead},
      {viewabilityConfig: IMPRESSION_VIEWABILITY_CONFIG, onViewableItemsChanged: acknowledge},
      ...impressions,
    ],
    [prefetchAhead, acknowledge, impressions],
  )
}
