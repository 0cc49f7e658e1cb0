import {Pressable, StyleSheet} from 'react-native'
import Animated, {useAnimatedStyle, withTiming} from 'react-native-reanimated'
import {createStyles, useTheme} from '@/platform/theme'
import {PlusIcon} from '@/ui/icons'
import {CELL_HEIGHT, CELL_MARGIN_H, cellPosition} from './board'
import {MOVE} from './motion'

type FooterCellProps = {
  label: string
  onPress: () => void
  /** After the other items. */
  index: number
  cellWidth: number
  myRows: number
}

/** Looks like one more item to add, and leads to where there are others. */
export function FooterCell({label, onPress, index, cellWidth, myRows}: FooterCellProps) {
  const styles = useStyles()
  const {colors} = useTheme()
  const {left, top} = cellPosition('other', index, cellWidth, myRows)
  const placeStyle = useAnimatedStyle(() => ({
    transform: [{translateX: withTiming(left, MOVE)}, {translateY: withTiming(top, MOVE)}],
  }))

  return (
    <Animated.View style={[styles.cell, {width: cellWidth - 2 * CELL_MARGIN_H}, placeStyle]}>
      <Pressable role="button" accessibilityLabel={label} onPress={onPress} style={styles.button}>
        <PlusIcon size={16} color={colors.secondary} />
      </Pressable>
    </Animated.View>
  )
}

const useStyles = createStyles(({borderRadius, colors}) => ({
  cell: {position: 'absolute', top: 0, left: 0, height: CELL_HEIGHT},
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: borderRadius.xs,
    borderColor: colors.surfaceBorder,
  },
}))
