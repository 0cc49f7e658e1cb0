import {type ReactNode, type RefObject, useCallback} from 'react'
import type {ScrollViewInstance} from 'react-native'
import type {ScrollHandlerProcessed, SharedValue} from 'react-native-reanimated'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {HoldToSaveCoachmark} from '@/ui/coachmarks'
import {tileHeight} from '@/ui/elements'
import {getBarReservedSpace} from '@/ui/layout'
import {Masonry, type MasonryProps, type ViewabilityPair} from '@/ui/lists'
import {CustomRefreshControl} from '@/ui/refresh'
import {useTileRenderer} from './useTileRenderer'

/** What a page below a floating header gives to its grid. */
export type GridPage = {
  /** Of the header that floats over the grid. */
  headerHeight: number
  scrollHandler?: ScrollHandlerProcessed
  listRef?: RefObject<ScrollViewInstance | null>
  onContentSizeChange?: () => void
}

type ElementGridProps = GridPage & {
  /** Each id once. */
  elements: readonly ElementTileItem[]
  onPressElement: (element: ElementTileItem) => void
  onLongPressElement?: (element: ElementTileItem) => void
  /** Shows on the first tile that tiles can be held, until the user has done it once. */
  hintsAtHolding?: boolean
  /** Draws what is no element, such as uploads under way; gives null for elements. */
  renderOther?: (item: ElementTileItem, width: number) => ReactNode
  isRefreshing: boolean
  onRefresh: () => void
  onEndReached: () => void
  /** Is kept at the grid's offset. */
  scrollY?: SharedValue<number>
  viewabilityPairs?: readonly ViewabilityPair<ElementTileItem>[]
  /** False while something lies over the grid. */
  scrollEnabled?: boolean
  header?: ReactNode
  emptyView?: ReactNode
  footer?: MasonryProps<ElementTileItem>['footer']
}

/** The app's grid of elements, which a pull at its top refreshes. */
export function ElementGrid({
  elements,
  onPressElement,
  onLongPressElement,
  hintsAtHolding = false,
  renderOther,
  isRefreshing,
  onRefresh,
  headerHeight,
  scrollHandler,
  scrollY,
  listRef,
  ...listProps
}: ElementGridProps) {
  const {bottom} = useSafeAreaInsets()
  const renderElement = useTileRenderer(onPressElement, onLongPressElement)
  const renderTile = useCallback(
    (item: ElementTileItem, place: {width: number; index: number}) => {
      const tile = renderOther?.(item, place.width) ?? renderElement(item, place)
      if (!hintsAtHolding) return tile
      return <HoldToSaveCoachmark index={place.index}>{tile}</HoldToSaveCoachmark>
    },
    [renderOther, renderElement, hintsAtHolding],
  )

  return (
    <CustomRefreshControl
      isRefreshing={isRefreshing}
      onRefresh={onRefresh}
      onScroll={scrollHandler}
      scrollY={scrollY}
      indicatorTopInset={headerHeight}
    >
      {({onScroll}) => (
        <Masonry
          {...listProps}
          ref={listRef}
          testID="element-grid"
          items={elements}
          heightOf={tileHeight}
          renderTile={renderTile}
          scrollHandlers={[onScroll]}
          scrollEventThrottle={16}
          contentContainerStyle={{
            paddingTop: headerHeight,
            paddingBottom: getBarReservedSpace(bottom) + 1,
          }}
        />
      )}
    </CustomRefreshControl>
  )
}
