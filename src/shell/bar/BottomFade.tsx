import {LinearGradient} from 'expo-linear-gradient'
import {StyleSheet, type ViewStyle} from 'react-native'
import Animated, {type AnimatedStyle} from 'react-native-reanimated'
import {useTheme} from '@/platform/theme'
import {easeOpacityStops} from './easeOpacityStops'

const BAR_GRADIENT_HEIGHT = 150

const stops = easeOpacityStops(0, 0.4)
const locations = stops.map(stop => stop.offset) as [number, number, ...number[]]

/** Lets what scrolls under the bar fade into the background. */
export function BottomFade({style}: {style: AnimatedStyle<ViewStyle>}) {
  const {background} = useTheme().colors
  const colors = stops.map(({opacity}) => background + toHexByte(opacity))

  return (
    <Animated.View style={[styles.fade, style]}>
      <LinearGradient
        colors={colors as [string, string, ...string[]]}
        locations={locations}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  )
}

function toHexByte(share: number): string {
  return Math.round(share * 255)
    .toString(16)
    .padStart(2, '0')
}

const styles = StyleSheet.create({
  fade: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    height: BAR_GRADIENT_HEIGHT,
    zIndex: 1,
    pointerEvents: 'none',
  },
})
