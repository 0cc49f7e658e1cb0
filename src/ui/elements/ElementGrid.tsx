import {useCallback} from 'react'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {GRID_PREFETCH_START_INDEX, tilePrefetchSource} from '@/ui/images'
import {type ListTracking, useImpressionTracking} from '@/ui/impressions'
import {Masonry, type MasonryProps, useImagePrefetch} from '@/ui/lists'
import {MasonryTile} from './MasonryTile'
import {tileHeight} from './tileHeight'

type ElementGridProps = Omit<MasonryProps<ElementTileItem>, 'items' | 'heightOf' | 'renderTile'> & {
  elements: readonly ElementTileItem[]
  /** Where the user meets the elements; enabled while the grid is shown to them. */
  tracking: Omit<ListTracking<ElementTileItem>, 'viewable' | 'elementsOf'>
  /** Like `onLongPress`, it should stay the same function, or all tiles are drawn anew. */
  onPress: (element: ElementTileItem) => void
  onLongPress?: (element: ElementTileItem) => void
}

/** A masonry of element tiles that loads pictures ahead and tells the service what was seen. */
export function ElementGrid({
  elements,
  tracking,
  onPress,
  onLongPress,
  viewabilityPairs = [],
  ...masonryProps
}: ElementGridProps) {
  const impressionPairs = useImpressionTracking<ElementTileItem>(tracking)
  useImagePrefetch(elements, {
    enabled: tracking.enabled,
    startIndex: GRID_PREFETCH_START_INDEX,
    getUri: tilePrefetchSource,
  })

  const renderTile = useCallback(
    (element: ElementTileItem, {width}: {width: number}) => (
      <MasonryTile element={element} width={width} onPress={onPress} onLongPress={onLongPress} />
    ),
    [onPress, onLongPress],
  )

  return (
    <Masonry
      {...masonryProps}
      items={elements}
      heightOf={tileHeight}
      renderTile={renderTile}
      viewabilityPairs={[...impressionPairs, ...viewabilityPairs]}
    />
  )
}
