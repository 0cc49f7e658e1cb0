import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {MoveToClusterSheet, useElementMoveLongPress} from '@/features/clusters'
import type {ElementViewerSource} from '@/platform/pages/routeParams'
import {useTheme} from '@/platform/theme'
import {useSteadyCallback} from '@/platform/useSteadyCallback'
import {MasonryBlurHashOverlay, tileHeight} from '@/ui/elements'
import {useTileRenderer} from '@/ui/feed'
import {DEFAULT_GRID_GAP, getBarReservedSpace} from '@/ui/layout'
import {Masonry} from '@/ui/lists'
import {useOpenInViewer} from '@/ui/opening'
import type {useProfileSearchElements} from './useProfileSearchElements'

type FoundElementsProps = {
  search: ReturnType<typeof useProfileSearchElements>
  columnCount: number
  /** What was found besides, above the elements. */
  header?: ReactNode
  viewerSource?: ElementViewerSource
}

/** Results of a search within a profile. The last ones stand as colours while others come. */
export function FoundElements({search, columnCount, header, viewerSource}: FoundElementsProps) {
  const save = useElementMoveLongPress()
  const {spacing} = useTheme()
  const {bottom} = useSafeAreaInsets()
  const {elements} = search
  const openInViewer = useOpenInViewer({
    elements,
    loadMore: search.fetchMore,
    hasMore: search.hasNextPage,
    source: viewerSource,
  })
  const renderTile = useTileRenderer(
    openInViewer,
    useSteadyCallback(({id}: ElementTileItem) => save.onLongPressElement(id)),
  )
  const grid = {
    columnCount,
    header,
    contentContainerStyle: {
      paddingTop: DEFAULT_GRID_GAP,
      paddingBottom: getBarReservedSpace(bottom) + spacing.xxl,
    },
  }

  return (
    <View style={styles.page}>
      <Masonry
        {...grid}
        testID="found-elements"
        items={elements}
        heightOf={tileHeight}
        renderTile={renderTile}
        onEndReached={search.fetchMore}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
      />
      {isReloading(search) ? (
        <MasonryBlurHashOverlay
          {...grid}
          elements={elements}
          background="opaque"
          overlayElevation={2}
        />
      ) : null}
      <MoveToClusterSheet {...save.sheetProps} />
    </View>
  )
}

/** Other results are on their way, and the last ones are still held. */
export function isReloading({isLoadingInitial, elements}: FoundElementsProps['search']): boolean {
  return isLoadingInitial && elements.length > 0
}

const styles = StyleSheet.create({page: {flex: 1}})
