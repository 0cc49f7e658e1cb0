import type {Ref} from 'react'
import {
  type GestureResponderEvent,
  Pressable,
  type PressableInstance,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import Animated, {
  type AnimatedStyle,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import {playHaptic} from '@/platform/haptics'
import {KEEPS_FOCUS} from '@/platform/keepsFocus'

const PRESS_DURATION_MS = 120
const DEFAULT_TARGET_SCALE = 0.97

type CustomPressableProps = Omit<PressableProps, 'ref' | 'style'> & {
  /** The size while pressed, 1 being the full size. */
  targetScale?: number
  /** Off for callers that play a haptic of their own. */
  haptics?: boolean
  /** Takes no presses for a while, which is not the same as being disabled. */
  busy?: boolean
  style?: StyleProp<AnimatedStyle<ViewStyle>>
  ref?: Ref<PressableInstance>
}

const AnimatedPressable = Animated.createAnimatedComponent(Pressable)

/** Gives way under the finger. All of the app's rows, tiles and buttons are made of it. */
export function CustomPressable({
  targetScale = DEFAULT_TARGET_SCALE,
  haptics = true,
  busy = false,
  onPress,
  onPressIn,
  onPressOut,
  style,
  ...pressableProps
}: CustomPressableProps) {
  const scale = useSharedValue(1)
  // At rest without a transform: a grid full of them would take longer to paint.
  const pressStyle = useAnimatedStyle(() => ({
    transform: scale.get() === 1 ? [] : [{scale: scale.get()}],
  }))

  function shrink(event: GestureResponderEvent) {
    if (busy) return
    scale.set(withTiming(targetScale, {duration: PRESS_DURATION_MS}))
    if (haptics) playHaptic('light')
    onPressIn?.(event)
  }

  function growBack(event: GestureResponderEvent) {
    scale.set(withTiming(1, {duration: PRESS_DURATION_MS}))
    onPressOut?.(event)
  }

  return (
    <AnimatedPressable
      {...pressableProps}
      {...(pressableProps.focusable === false && KEEPS_FOCUS)}
      aria-busy={busy || undefined}
      onPress={busy ? undefined : onPress}
      onPressIn={shrink}
      onPressOut={growBack}
      style={[style, pressStyle]}
    />
  )
}
