import {createContext, type ReactNode, use} from 'react'
import {StyleSheet} from 'react-native'
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated'

const FADING_DISTANCE = 32

/** How far the viewer has been scrolled up, in points. */
export const ScrollOffsetContext = createContext<SharedValue<number> | null>(null)

/** A lower part of a page. It is gone by the time that it would get under the header's thumbnail. */
export function FadesBelowHeader({children}: {children: ReactNode}) {
  const scrollOffset = use(ScrollOffsetContext)
  /** In the page, whose own top lies right below the header. */
  const top = useSharedValue(Infinity)
  const fadeStyle = useAnimatedStyle(() => {
    const distance = top.get() - (scrollOffset?.get() ?? 0)
    return {opacity: interpolate(distance, [0, FADING_DISTANCE], [0, 1], Extrapolation.CLAMP)}
  })

  return (
    <Animated.View
      style={[styles.part, fadeStyle]}
      onLayout={({nativeEvent}) => top.set(nativeEvent.layout.y)}
    >
      {children}
    </Animated.View>
  )
}

const styles = StyleSheet.create({part: {alignSelf: 'stretch', alignItems: 'center'}})
