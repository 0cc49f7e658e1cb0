import {type ReactNode, type Ref, useMemo} from 'react'
import {type ScrollViewInstance, type ScrollViewProps, View} from 'react-native'
import {type ScrollHandlerProcessed, useComposedEventHandler} from 'react-native-reanimated'
import {DEFAULT_GRID_GAP, DEFAULT_NUM_COLUMNS} from '@/ui/layout'
import {AnimatedScrollHost} from '@/ui/scroll-host'
import {resolveEndReachedThreshold, useMasonryListProps} from '../listTuning'
import type {ViewabilityPair} from '../viewability'
import {fillColumns} from './columns'
import {MountedTiles} from './MountedTiles'
import type {RenderTile} from './TileCells'
import {useVisibilityReports} from './useVisibilityReports'
import {useViewport} from './viewport'

export type MasonryProps<Item> = Omit<
  ScrollViewProps,
  'children' | 'ref' | 'onScroll' | 'onLayout' | 'horizontal'
> & {
  /** Another array stands for other data, whose end is reported anew. */
  items: readonly Item[]
  /** Without the gap. Like `renderTile`, it should stay the same function. */
  heightOf: (item: Item, width: number) => number
  /** Cells are used again for other items: a tile with a state of its own needs a key. */
  renderTile: RenderTile<Item>
  columnCount?: number
  gap?: number
  header?: ReactNode
  emptyView?: ReactNode
  /** As a function, it is told how far above it each column ends. */
  footer?: ReactNode | ((shortfalls: readonly number[]) => ReactNode)
  /** How far above and below the window tiles exist, in points; at least one window. */
  drawDistance?: number
  viewabilityPairs?: readonly ViewabilityPair<Item>[]
  /** They run on the UI thread, one after another. */
  scrollHandlers?: ScrollHandlerProcessed[]
  onEndReached?: () => void
  /** How near the end counts as reached, in window heights; at least one. */
  endReachedThreshold?: number
  /** The scroll view, by which to scroll to an offset. */
  ref?: Ref<ScrollViewInstance>
}

/** A grid whose tiles tell their heights before they are drawn, so that none ever jumps. */
export function Masonry<Item extends {id: string}>({
  items,
  heightOf,
  renderTile,
  columnCount = DEFAULT_NUM_COLUMNS,
  gap = DEFAULT_GRID_GAP,
  header,
  emptyView,
  footer,
  drawDistance: wantedDrawDistance,
  viewabilityPairs = [],
  scrollHandlers = [],
  onEndReached,
  endReachedThreshold,
  ...scrollViewProps
}: MasonryProps<Item>) {
  const {viewport, followScroll, measureWindow, measureHeader} = useViewport()
  const {drawDistance, removeClippedSubviews} = useMasonryListProps({
    drawDistance: wantedDrawDistance,
  })
  const onScroll = useComposedEventHandler([followScroll, ...scrollHandlers])

  const columns = useMemo(
    () => fillColumns(items, {count: columnCount, width: viewport.width, gap, heightOf}),
    [items, columnCount, viewport.width, gap, heightOf],
  )
  useVisibilityReports(viewabilityPairs, columns, viewport)

  return (
    <AnimatedScrollHost
      showsVerticalScrollIndicator={false}
      removeClippedSubviews={removeClippedSubviews}
      {...scrollViewProps}
      onScroll={onScroll}
      onLayout={measureWindow}
    >
      <View onLayout={measureHeader}>{header}</View>
      {items.length === 0 ? (
        emptyView
      ) : (
        <MountedTiles
          items={items}
          columns={columns}
          viewport={viewport}
          drawDistance={drawDistance}
          renderTile={renderTile}
          endReachedThreshold={resolveEndReachedThreshold(endReachedThreshold, true)}
          onEndReached={onEndReached}
        />
      )}
      {typeof footer === 'function'
        ? footer(columns.ends.map(end => columns.height - end))
        : footer}
    </AnimatedScrollHost>
  )
}
