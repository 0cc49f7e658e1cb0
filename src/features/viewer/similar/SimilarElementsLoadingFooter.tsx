import {useEffect} from 'react'
import {View} from 'react-native'
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated'
import {useReducedMotion} from '@/platform/reducedMotion'
import {createStyles, useTheme} from '@/platform/theme'
import {DEFAULT_GRID_GAP} from '@/ui/layout'

/** Of each tile, width by height. */
const COLUMNS = [
  [3 / 4, 1, 3 / 5, 2 / 3, 3 / 4],
  [4 / 5, 4 / 3, 5 / 4, 3 / 2, 4 / 5],
]
const PULSE_MS = 1_200

/** At the end of the similar elements while more are on their way. */
export function SimilarElementsLoadingFooter() {
  const styles = useStyles()
  const {isDark} = useTheme()
  const isStill = useReducedMotion()
  const opacity = useSharedValue(1)
  const pulseStyle = useAnimatedStyle(() => ({opacity: opacity.get()}))

  useEffect(() => {
    if (isStill) return
    const palest = isDark ? 0.35 : 0.5
    opacity.set(withRepeat(withTiming(palest, {duration: PULSE_MS}), -1, true))
    return () => {
      cancelAnimation(opacity)
      opacity.set(1)
    }
  }, [opacity, isDark, isStill])

  return (
    <Animated.View testID="similar-loading-footer" style={[styles.columns, pulseStyle]}>
      {COLUMNS.map((shapes, column) => (
        <View key={column} style={styles.column}>
          {shapes.map((aspectRatio, place) => (
            <View key={place} style={[styles.tile, {aspectRatio}]} />
          ))}
        </View>
      ))}
    </Animated.View>
  )
}

const useStyles = createStyles(({borderRadius, colors, isDark}) => ({
  columns: {
    flexDirection: 'row',
    gap: DEFAULT_GRID_GAP,
    paddingTop: DEFAULT_GRID_GAP / 2,
    paddingHorizontal: DEFAULT_GRID_GAP,
    paddingBottom: DEFAULT_GRID_GAP,
  },
  column: {flex: 1, gap: DEFAULT_GRID_GAP, marginBottom: DEFAULT_GRID_GAP},
  tile: {
    borderRadius: borderRadius.element,
    backgroundColor: isDark ? colors.elevated : colors.tertiary,
  },
}))
