import {memo, type ReactNode, type RefObject, useCallback} from 'react'
import type {ScrollViewInstance} from 'react-native'
import type {SharedValue} from 'react-native-reanimated'
import type {ClusterDetailsInfo} from '@/data/repositories/records/clusters'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {
  isUploadPlaceholderItem,
  UploadFeedStateTile,
  type UploadScope,
  useUploadGrid,
} from '@/features/uploads'
import {useIsInFront} from '@/platform/pages/useIsInFront'
import {useSteadyCallback} from '@/platform/useSteadyCallback'
import {ElementGrid, InPlaceOfElements, MasonrySkeleton} from '@/ui/feed'
import {GRID_PREFETCH_START_INDEX, tilePrefetchSource} from '@/ui/images'
import {useImpressionTracking} from '@/ui/impressions'
import {useImagePrefetch} from '@/ui/lists'
import {MoveToClusterSheet} from '../save/MoveToClusterSheet'
import {useElementMoveLongPress} from '../save/useElementMoveLongPress'
import {clusterAttribution} from './clusterAttribution'
import {EmptyCluster} from './empty/EmptyCluster'
import type {useClusterElements} from './useClusterElements'
import {useOpenClusterElement} from './useOpenClusterElement'

type ClusterGridProps = {
  cluster: ClusterDetailsInfo
  /** In the order that the user has given them. */
  elements: readonly ElementTileItem[]
  list: ReturnType<typeof useClusterElements>
  /** Where uploads may arrive; null on other people's pages. */
  uploadScope: UploadScope | null
  header: ReactNode
  topInset: number
  listRef: RefObject<ScrollViewInstance | null>
  scrollY: SharedValue<number>
  /** False while something else is looked at. */
  isInView: boolean
  scrollEnabled: boolean
  /** The owner holds an element to begin. */
  onOrganize: (elementId: string) => void
}

/** A collection's elements, and before them the uploads that are on their way there. */
export const ClusterGrid = memo(function ClusterGrid({
  cluster,
  elements,
  list,
  uploadScope,
  topInset,
  isInView,
  onOrganize,
  ...grid
}: ClusterGridProps) {
  const isFocused = useIsInFront()
  const attribution = clusterAttribution(cluster)
  // The count is told as soon as somebody has put the first ones in.
  const areOnTheirWay = list.fetching && cluster.elementCount > 0
  const {items, tileProps} = useUploadGrid(uploadScope, elements)
  const openElement = useOpenClusterElement({elements, list, cluster})
  const {onLongPressElement, sheetProps} = useElementMoveLongPress({attribution})
  const holdElement = useSteadyCallback(({id, mediaCount}: ElementTileItem) => {
    if (cluster.canEdit) onOrganize(id)
    else onLongPressElement(id, mediaCount > 1 ? {includeGroup: true} : undefined)
  })

  const viewabilityPairs = useImpressionTracking<ElementTileItem>({
    enabled: isFocused && isInView,
    userInteractionSource: attribution.source,
    contextId: attribution.contextId,
  })
  useImagePrefetch(elements, {startIndex: GRID_PREFETCH_START_INDEX, getUri: tilePrefetchSource})

  const renderOther = useCallback(
    (item: ElementTileItem, width: number) =>
      isUploadPlaceholderItem(item) ? (
        <UploadFeedStateTile itemWidth={width} {...tileProps} />
      ) : null,
    [tileProps],
  )
  return (
    <>
      <ElementGrid
        {...grid}
        elements={items}
        emptyView={
          <InPlaceOfElements
            list={list}
            emptyView={areOnTheirWay ? <MasonrySkeleton /> : <EmptyCluster cluster={cluster} />}
          />
        }
        headerHeight={topInset}
        renderOther={renderOther}
        isRefreshing={list.isPullingToRefresh}
        onRefresh={list.refresh}
        onEndReached={list.fetchMore}
        onPressElement={openElement}
        onLongPressElement={holdElement}
        viewabilityPairs={viewabilityPairs}
      />
      <MoveToClusterSheet {...sheetProps} />
    </>
  )
})
