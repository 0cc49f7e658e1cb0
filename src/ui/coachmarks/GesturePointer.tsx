import {StyleSheet, View} from 'react-native'
import Animated, {type SharedValue, useAnimatedProps} from 'react-native-reanimated'
import Svg, {Path} from 'react-native-svg'
import {handFrames} from './handFrames'

const AnimatedPath = Animated.createAnimatedComponent(Path)

type GesturePointerProps = {
  /** 0 for the raised finger, 1 for the pressed one. */
  progress?: SharedValue<number>
  size: number
}

export function GesturePointer({progress, size}: GesturePointerProps) {
  const frames = handFrames
  const outline = useAnimatedProps(() => {
    const pressed = Math.min(Math.max(progress?.get() ?? 0, 0), 1)
    return {d: frames[Math.round(pressed * (frames.length - 1))]}
  })

  return (
    <View style={[styles.letsTouchesThrough, {width: size, height: size}]}>
      <Svg width={size} height={size} viewBox="0 0 36 36">
        <AnimatedPath animatedProps={outline} d={frames[0]} fill="#FFFFFF" fillRule="evenodd" />
      </Svg>
    </View>
  )
}

const styles = StyleSheet.create({
  letsTouchesThrough: {pointerEvents: 'none'},
})
