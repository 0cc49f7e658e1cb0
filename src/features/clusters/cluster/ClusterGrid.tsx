import {memo, type ReactNode, type RefObject, useCallback} from 'react'
import type {ScrollViewInstance} from 'react-native'
import type {SharedValue} from 'react-native-reanimated'
import type {InteractionAttribution} from '@/data/repositories/interactionSource'
import {INTERACTION_SOURCE} from '@/data/repositories/interactionSource'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {ElementGrid} from '@/ui/feed'
import {GRID_PREFETCH_START_INDEX, tilePrefetchSource} from '@/ui/images'
import {useImpressionTracking} from '@/ui/impressions'
import {useImagePrefetch} from '@/ui/lists'
import {UploadFeedStateTile} from '../uploads/UploadFeedStateTile'
import type {UploadScope} from '../uploads/uploadRules'
import {isUploadPlaceholderItem, useUploadGrid} from '../uploads/useUploadGrid'

type ClusterGridProps = {
  elements: readonly ElementTileItem[]
  attribution: InteractionAttribution
  /** The user sees the grid. */
  isSeen: boolean
  /** Whose uploads show here; null on other people's pages. */
  uploadScope: UploadScope | null
  header: ReactNode
  emptyView: ReactNode
  topInset: number
  listRef: RefObject<ScrollViewInstance | null>
  scrollY: SharedValue<number>
  scrollEnabled: boolean
  isRefreshing: boolean
  onRefresh: () => void
  onEndReached: () => void
  onPressElement: (element: ElementTileItem) => void
  onHoldElement: (element: ElementTileItem) => void
}

/** A collection's elements, and before them the uploads that are on their way there. */
export const ClusterGrid = memo(function ClusterGrid({
  elements,
  attribution: {source = INTERACTION_SOURCE.Unspecified, contextId},
  isSeen,
  uploadScope,
  topInset,
  onHoldElement,
  ...grid
}: ClusterGridProps) {
  const {items, tileProps} = useUploadGrid(uploadScope, elements)
  const viewabilityPairs = useImpressionTracking<ElementTileItem>({
    enabled: isSeen,
    userInteractionSource: source,
    contextId,
  })
  useImagePrefetch(elements, {startIndex: GRID_PREFETCH_START_INDEX, getUri: tilePrefetchSource})

  // The same function while nothing is uploaded, or every tile would be drawn again.
  const uploads = items === elements ? null : tileProps
  const renderOther = useCallback(
    (item: ElementTileItem, width: number) =>
      uploads && isUploadPlaceholderItem(item) ? (
        <UploadFeedStateTile itemWidth={width} {...uploads} />
      ) : null,
    [uploads],
  )
  return (
    <ElementGrid
      {...grid}
      elements={items}
      headerHeight={topInset}
      renderOther={renderOther}
      onLongPressElement={onHoldElement}
      viewabilityPairs={viewabilityPairs}
    />
  )
})
