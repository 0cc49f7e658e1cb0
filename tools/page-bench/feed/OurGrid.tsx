import {useMemo} from 'react'
import {GestureHandlerRootView} from 'react-native-gesture-handler'
import {INTERACTION_SOURCE} from '@/data/repositories/interactionSource'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {ElementGrid} from '@/ui/feed'
import {tilePrefetchSource} from '@/ui/images'
import {IMPRESSION_VIEWABILITY_CONFIG, useImpressionTracking} from '@/ui/impressions'
import {useScrollAheadImagePrefetch} from '@/ui/lists'
import {elements as manyElements} from './elements'

/** The grid of the feeds, with all that goes on beside it while the user scrolls. */
export function OurGrid({elements = manyElements}: {elements?: ElementTileItem[]}) {
  const impressions = useImpressionTracking<ElementTileItem>({
    enabled: true,
    userInteractionSource: INTERACTION_SOURCE.ForYou,
  })
  const prefetchAhead = useScrollAheadImagePrefetch(elements, {
    limit: 12,
    defer: false,
    waitForViewable: true,
    getUri: tilePrefetchSource,
  })
  const viewabilityPairs = useMemo(
    () => [
      {viewabilityConfig: IMPRESSION_VIEWABILITY_CONFIG, onViewableItemsChanged: prefetchAhead},
      ...impressions,
    ],
    [prefetchAhead, impressions],
  )

  return (
    <GestureHandlerRootView style={{flex: 1}}>
      <ElementGrid
        elements={elements}
        headerHeight={48}
        viewabilityPairs={viewabilityPairs}
        isRefreshing={false}
        onRefresh={ignore}
        onEndReached={ignore}
        onPressElement={ignore}
        onLongPressElement={ignore}
      />
    </GestureHandlerRootView>
  )
}

function ignore() {}
