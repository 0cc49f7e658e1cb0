import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated'
import {createStyles} from '@/platform/theme'
import {type TabLayout, underlineStops} from './geometry'

type UnderlineProps = {
  tabs: readonly TabLayout[]
  inset: number
  pagerX: SharedValue<number>
  layoutWidth: number
}

/** Slides and stretches from tab to tab with the pager. */
export function Underline({tabs, inset, pagerX, layoutWidth}: UnderlineProps) {
  const styles = useStyles()
  const stops = underlineStops(tabs, inset)
  const offsets = stops.map((_stop, index) => index * layoutWidth)
  const lefts = stops.map(stop => stop.x)
  const widths = stops.map(stop => stop.width)

  const position = useAnimatedStyle(() => {
    if (offsets.length < 2) return {left: lefts[0], width: widths[0]}
    const x = pagerX.get()
    return {
      left: interpolate(x, offsets, lefts, Extrapolation.CLAMP),
      width: interpolate(x, offsets, widths, Extrapolation.CLAMP),
    }
  })
  return <Animated.View testID="top-tab-underline" style={[styles.line, position]} />
}

const useStyles = createStyles(theme => ({
  line: {
    position: 'absolute',
    bottom: 0,
    height: 2,
    backgroundColor: theme.colors.primary,
    pointerEvents: 'none',
  },
}))
