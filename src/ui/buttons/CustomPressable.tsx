import type {Ref} from 'react'
import {
  type GestureResponderEvent,
  Pressable,
  type PressableInstance,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import Animated, {type AnimatedStyle} from 'react-native-reanimated'
import {playHaptic} from '@/platform/touch-and-keys/haptics'
import {KEEPS_FOCUS} from '@/platform/touch-and-keys/keepsFocus'
import {usePressMotion} from './usePressMotion'

type CustomPressableProps = Omit<PressableProps, 'ref' | 'style'> & {
  /** The size while pressed, 1 being the full size. */
  targetScale?: number
  /** Off for callers that play a haptic of their own. */
  haptics?: boolean
  /** Takes no presses for a while, which is not the same as being disabled. */
  busy?: boolean
  /** False for buttons that leave the focus in the field. */
  focusable?: boolean
  style?: StyleProp<AnimatedStyle<ViewStyle>>
  ref?: Ref<PressableInstance>
}

const AnimatedPressable = Animated.createAnimatedComponent(Pressable)

/** A button that gives way under the finger. All of the app's rows and tiles are made of it, too. */
export function CustomPressable({
  targetScale,
  haptics = true,
  busy = false,
  focusable = true,
  onPress,
  onPressIn,
  onPressOut,
  style,
  ...pressableProps
}: CustomPressableProps) {
  const {pressStyle, shrink, growBack} = usePressMotion(targetScale)

  function answerFinger(event: GestureResponderEvent) {
    if (busy) return
    shrink()
    if (haptics) playHaptic('light')
    onPressIn?.(event)
  }

  function letGo(event: GestureResponderEvent) {
    growBack()
    onPressOut?.(event)
  }

  return (
    <AnimatedPressable
      role="button"
      {...pressableProps}
      // That is all: on phones no button takes the focus from a finger, and one that is not focusable
      // cannot be pressed by keys and screen readers either.
      {...(!focusable && KEEPS_FOCUS)}
      aria-busy={busy || undefined}
      onPress={busy ? undefined : onPress}
      onPressIn={answerFinger}
      onPressOut={letGo}
      style={[style, pressStyle]}
    />
  )
}
