import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {Skeleton} from '@/ui/chrome'
import {DEFAULT_GRID_GAP} from '@/ui/layout'

/** Heights of the blocks, by the width of their column. */
const COLUMNS = [
  [4 / 3, 1.25],
  [1, 2 / 3],
]

type ForYouFeedSkeletonProps = {
  /** How far above the end of the grid each column ends. */
  shortfalls: readonly number[]
}

/** Continues each column of the feed while more is on its way. */
export function ForYouFeedSkeleton({shortfalls}: ForYouFeedSkeletonProps) {
  const {width} = useWindowDimensions()
  const columnWidth = (width - DEFAULT_GRID_GAP) / 2
  const largest = Math.max(...shortfalls)

  return (
    <View style={[styles.row, {marginTop: -largest}]}>
      {COLUMNS.map((heights, column) => (
        <View key={column} style={[styles.column, {paddingTop: largest - shortfalls[column]!}]}>
          {heights.map(height => (
            <Skeleton
              key={height}
              height={columnWidth * height - DEFAULT_GRID_GAP}
              borderRadius={0}
            />
          ))}
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: DEFAULT_GRID_GAP,
    paddingHorizontal: DEFAULT_GRID_GAP,
    // It reaches over the tiles of the longer column.
    pointerEvents: 'none',
  },
  column: {flex: 1, gap: DEFAULT_GRID_GAP},
})
