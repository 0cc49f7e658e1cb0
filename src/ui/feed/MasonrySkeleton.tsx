import {useWindowDimensions, View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {Skeleton} from '@/ui/chrome'
import {DEFAULT_GRID_GAP, DEFAULT_NUM_COLUMNS} from '@/ui/layout'

/** Heights of the blocks, by their width. */
const COLUMNS = [
  [1.3, 1.1, 1.4],
  [1.05, 1.45, 1.2],
]

/** Holds the place of a grid whose first elements are on their way. */
export function MasonrySkeleton({topInset}: {topInset: number}) {
  const styles = useStyles()
  const {borderRadius} = useTheme()
  const {width} = useWindowDimensions()
  const blockWidth = (width - DEFAULT_GRID_GAP * (DEFAULT_NUM_COLUMNS + 1)) / DEFAULT_NUM_COLUMNS

  return (
    <View
      testID="masonry-skeleton"
      style={[styles.grid, {paddingTop: topInset + DEFAULT_GRID_GAP}]}
    >
      {COLUMNS.map((heights, column) => (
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
