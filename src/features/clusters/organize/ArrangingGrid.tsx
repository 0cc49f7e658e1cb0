import {type ReactNode, type RefObject, useCallback, useMemo, useRef, useState} from 'react'
import {type ScrollViewInstance, View, type ViewInstance} from 'react-native'
import {GestureDetector} from 'react-native-gesture-handler'
import {type SharedValue, useAnimatedRef, useSharedValue} from 'react-native-reanimated'
import type {ReorderMove} from '@/data/repositories/records/clusters'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import type {ScrollableList} from '@/platform/scrollListTo'
import {useSteadyCallback} from '@/platform/useSteadyCallback'
import {CarriedItem, useArranging} from '@/ui/arranging'
import {tileHeight} from '@/ui/elements'
import {DEFAULT_GRID_GAP, DEFAULT_NUM_COLUMNS} from '@/ui/layout'
import {fillColumns, useViewport} from '@/ui/lists'
import {useTouchClaim} from '@/ui/refresh'
import {AnimatedScrollHost} from '@/ui/scroll-host'
import {HOLD_MS, TileFace} from './OrganizeTile'
import {OrganizeTiles} from './OrganizeTiles'
import {useOffsetHandOver} from './useOffsetHandOver'

type ArrangingGridProps = {
  /** Each id once. A new order has to come back at once. */
  elements: readonly ElementTileItem[]
  columns?: number
  selectedIds: ReadonlySet<string>
  onToggle: (elementId: string) => void
  onReorder: (orderedIds: string[], move: ReorderMove) => void
  /** Asks for more elements, also while one is held. */
  onEndReached?: () => void
  header?: ReactNode
  contentPaddingTop?: number
  contentPaddingBottom: number
  /** With the paddings: even a few elements can then be scrolled under a header. */
  minContentHeight?: number
  /** The grid below. */
  coveredList: RefObject<ScrollableList | null>
  /** The offset of both grids. */
  scrollY: SharedValue<number>
}

/** A tap ticks a tile. One that is held can be carried to a new place. */
export function ArrangingGrid({
  elements,
  columns: columnCount = DEFAULT_NUM_COLUMNS,
  selectedIds,
  onToggle,
  onReorder,
  onEndReached,
  header,
  contentPaddingTop = 0,
  contentPaddingBottom,
  minContentHeight,
  coveredList,
  scrollY,
}: ArrangingGridProps) {
  const scrollView = useAnimatedRef<ScrollViewInstance>()
  const tilesView = useRef<ViewInstance>(null)
  const contentLength = useSharedValue(0)
  const [initialOffset] = useState(() => scrollY.get())
  const {viewport, followScroll, measureWindow, measureHeader} = useViewport(initialOffset)
  const {scrollOffset, width, height, tilesTop} = viewport
  useOffsetHandOver({coveredList, scrollY, scrollView, scrollOffset, initialOffset})

  const place = useCallback(
    (items: readonly ElementTileItem[]) =>
      fillColumns(items, {count: columnCount, width, gap: DEFAULT_GRID_GAP, heightOf: tileHeight}),
    [columnCount, width],
  )
  const placesOf = useCallback(
    (items: readonly ElementTileItem[]) =>
      place(items)
        .tiles.flat()
        .sort((one, other) => one.index - other.index),
    [place],
  )

  const {order, carried, hand, gesture, move} = useArranging({
    items: elements,
    placesOf,
    holdMs: HOLD_MS,
    pauseMs: 200,
    list: {
      scrollView,
      axis: 'y',
      scrollOffset,
      windowLength: height,
      contentLength,
      start: tilesTop,
      maxStep: 22,
    },
    onReorder(ordered, {id}) {
      const ids = ordered.map(element => element.id)
      onReorder(ids, {elementId: id, insertAfterElementId: ids[ids.indexOf(id) - 1] ?? null})
    },
  })
  const moveSteadily = useSteadyCallback(move)
  const columns = useMemo(() => place(order), [place, order])
  useTouchClaim(tilesView, () => hand.grasp.get() !== null)

  return (
    <>
      <AnimatedScrollHost
        ref={scrollView}
        testID="organize-grid"
        contentOffset={{x: 0, y: initialOffset}}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={followScroll}
        onLayout={measureWindow}
        onContentSizeChange={(_width, length) => contentLength.set(length)}
        contentContainerStyle={{
          paddingTop: contentPaddingTop,
          paddingBottom: contentPaddingBottom,
          minHeight: minContentHeight,
        }}
      >
        <View onLayout={measureHeader}>{header}</View>
        <GestureDetector gesture={gesture}>
          <View ref={tilesView} style={{height: columns.height}}>
            <OrganizeTiles
              elements={elements}
              columns={columns}
              viewport={viewport}
              selectedIds={selectedIds}
              awayId={carried?.item.id}
              onToggle={onToggle}
              onMove={moveSteadily}
              onEndReached={onEndReached}
            />
          </View>
        </GestureDetector>
      </AnimatedScrollHost>
      {carried && (
        <CarriedItem from={carried.from} hand={hand} scale={1.02}>
          <TileFace element={carried.item} isSelected={selectedIds.has(carried.item.id)} />
        </CarriedItem>
      )}
    </>
  )
}
