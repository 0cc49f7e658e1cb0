import {useWindowDimensions, View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {Skeleton} from '@/ui/chrome'
import {DEFAULT_GRID_GAP, DEFAULT_NUM_COLUMNS} from '@/ui/layout'

/** Heights of the blocks, by their width. Narrow ones take more to fill a page. */
const BLOCKS = {
  2: [
    [1.3, 1.1, 1.4],
    [1.05, 1.45, 1.2],
  ],
  3: [
    [1.3, 1.1, 1.4, 1.25],
    [1.05, 1.45, 1.2, 1.3],
    [1.4, 1.2, 1.1, 1.35],
  ],
}

type MasonrySkeletonProps = {topInset?: number; columns?: keyof typeof BLOCKS}

/** Holds the place of a grid whose first elements are on their way. */
export function MasonrySkeleton({
  topInset = 0,
  columns = DEFAULT_NUM_COLUMNS,
}: MasonrySkeletonProps) {
  const styles = useStyles()
  const {borderRadius} = useTheme()
  const {width} = useWindowDimensions()
  const blockWidth = (width - DEFAULT_GRID_GAP * (columns + 1)) / columns

  return (
    <View
      testID="masonry-skeleton"
      style={[styles.grid, {paddingTop: topInset + DEFAULT_GRID_GAP}]}
    >
      {BLOCKS[columns].map((heights, column) => (
        <View key={column} style={styles.column}>
          {heights.map(height => (
            <Skeleton
              key={height}
              width={blockWidth}
              height={blockWidth * height}
              borderRadius={borderRadius.element}
            />
          ))}
        </View>
      ))}
    </View>
  )
}

const useStyles = createStyles(({colors}) => ({
  grid: {
    flex: 1,
    flexDirection: 'row',
    gap: DEFAULT_GRID_GAP,
    paddingHorizontal: DEFAULT_GRID_GAP,
    overflow: 'hidden',
    backgroundColor: colors.background,
  },
  column: {gap: DEFAULT_GRID_GAP},
}))
