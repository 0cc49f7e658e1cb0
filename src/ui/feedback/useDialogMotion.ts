import {useEffect} from 'react'
import {useAnimatedStyle, useSharedValue, withSpring, withTiming} from 'react-native-reanimated'

const ENTER_MS = 140
export const LEAVE_MS = 100

const HIDDEN_SCALE = 0.97
const growth = {stiffness: 850, damping: 60, mass: 0.7, overshootClamping: true}

export function useDialogMotion(isShown: boolean) {
  const opacity = useSharedValue(0)
  const scale = useSharedValue(HIDDEN_SCALE)

  useEffect(() => {
    if (isShown) {
      opacity.set(withTiming(1, {duration: ENTER_MS}))
      scale.set(withSpring(1, growth))
    } else {
      opacity.set(withTiming(0, {duration: LEAVE_MS}))
      scale.set(withTiming(HIDDEN_SCALE, {duration: LEAVE_MS}))
    }
  }, [isShown, opacity, scale])

  const backdropStyle = useAnimatedStyle(() => ({opacity: opacity.get()}))
  const cardStyle = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{scale: scale.get()}],
  }))
  return {backdropStyle, cardStyle}
}
