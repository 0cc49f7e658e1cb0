import {GestureHandlerRootView} from 'react-native-gesture-handler'
import {INTERACTION_SOURCE} from '@/data/repositories/interactionSource'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {ElementGrid} from '@/ui/feed'
import {tilePrefetchSource} from '@/ui/images'
import {useImpressionTracking} from '@/ui/impressions'
import {useImagePrefetch} from '@/ui/lists'
import {elements as manyElements} from './elements'

/** The grid of the feeds, with all that goes on beside it while the user scrolls. */
export function OurGrid({elements = manyElements}: {elements?: ElementTileItem[]}) {
  const viewabilityPairs = useImpressionTracking<ElementTileItem>({
    enabled: true,
    userInteractionSource: INTERACTION_SOURCE.ForYou,
  })
  useImagePrefetch(elements, {startIndex: 6, getUri: tilePrefetchSource})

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
