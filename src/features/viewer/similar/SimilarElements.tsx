import type {ReactNode, Ref} from 'react'
import type {ScrollViewInstance} from 'react-native'
import type {ScrollHandlerProcessed} from 'react-native-reanimated'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {INTERACTION_SOURCE} from '@/data/repositories/interactionSource'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {MoveToClusterSheet, useElementMoveLongPress} from '@/features/clusters'
import {useHasSettled} from '@/platform/useHasSettled'
import {useSteadyCallback} from '@/platform/useSteadyCallback'
import {tileHeight} from '@/ui/elements'
import {useTileRenderer} from '@/ui/feed'
import {useImpressionTracking} from '@/ui/impressions'
import {getBarReservedSpace, HEADER_CONTENT_HEIGHT} from '@/ui/layout'
import {Masonry} from '@/ui/lists'
import {useOpenInViewer} from '@/ui/opening'
import {AfterPicture} from '../PictureFirst'
import {SimilarElementsLoadingFooter} from './SimilarElementsLoadingFooter'
import {useSimilarElements} from './useSimilarElements'

type SimilarElementsProps = {
  elementId: string
  /** What the grid lies below. */
  header: ReactNode
  scrollEnabled: boolean
  scrollHandler: ScrollHandlerProcessed
  ref: Ref<ScrollViewInstance>
}

/** What looks like the element, endlessly; each opens a viewer of its own. */
export function SimilarElements({
  elementId,
  scrollHandler,
  ref,
  ...listProps
}: SimilarElementsProps) {
  const {top, bottom} = useSafeAreaInsets()
  // The picture comes first.
  const hasSettled = useHasSettled()
  const similar = useSimilarElements(elementId, {enabled: hasSettled})
  const {elements} = similar
  const isFirstPageComing = !similar.hasResolvedFirstPage && !similar.error
  const attribution = {source: INTERACTION_SOURCE.SimilarElements, contextId: elementId}
  const {onLongPressElement, sheetProps} = useElementMoveLongPress({attribution})

  const openInViewer = useOpenInViewer({
    elements,
    loadMore: similar.fetchMore,
    hasMore: similar.hasNextPage,
    userInteractionSource: INTERACTION_SOURCE.SimilarElements,
    interactionContextId: elementId,
  })
  const viewabilityPairs = useImpressionTracking<ElementTileItem>({
    enabled: elements.length > 0,
    userInteractionSource: INTERACTION_SOURCE.SimilarElements,
    contextId: elementId,
  })
  const renderTile = useTileRenderer(
    openInViewer,
    useSteadyCallback(({id}: ElementTileItem) => onLongPressElement(id)),
  )

  return (
    <>
      <Masonry
        {...listProps}
        ref={ref}
        testID="similar-elements"
        items={elements}
        heightOf={tileHeight}
        renderTile={renderTile}
        viewabilityPairs={viewabilityPairs}
        scrollHandlers={[scrollHandler]}
        scrollEventThrottle={16}
        onEndReached={similar.fetchMore}
        emptyView={
          isFirstPageComing && (
            <AfterPicture>
              <SimilarElementsLoadingFooter />
            </AfterPicture>
          )
        }
        footer={similar.isFetchingMore && <SimilarElementsLoadingFooter />}
        contentContainerStyle={{
          paddingTop: top + HEADER_CONTENT_HEIGHT,
          paddingBottom: getBarReservedSpace(bottom),
        }}
      />
      <AfterPicture>
        <MoveToClusterSheet {...sheetProps} />
      </AfterPicture>
    </>
  )
}
