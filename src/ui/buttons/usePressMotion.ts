import {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated'

const PRESS_DURATION_MS = 120
const DEFAULT_TARGET_SCALE = 0.97

/** Gives way under a finger. */
export function usePressMotion(targetScale = DEFAULT_TARGET_SCALE) {
  const scale = useSharedValue(1)
  // At rest without a transform: a grid full of them would take longer to paint.
  const pressStyle = useAnimatedStyle(() => ({
    transform: scale.get() === 1 ? [] : [{scale: scale.get()}],
  }))
  const scaleTo = (size: number) => scale.set(withTiming(size, {duration: PRESS_DURATION_MS}))

  return {pressStyle, shrink: () => scaleTo(targetScale), growBack: () => scaleTo(1)}
}
