import {useEffect} from 'react'
import {useAnimatedStyle, useSharedValue, withSpring, withTiming} from 'react-native-reanimated'

/** Where a dialog stands; at the bottom, it comes up from below. */
export type DialogPlacement = 'center' | 'bottom'

const HIDDEN_SCALE = 0.97
const growth = {stiffness: 850, damping: 60, mass: 0.7, overshootClamping: true}

const durations = {
  center: {backdropIn: 140, backdropOut: 100, cardIn: 140, cardOut: 100},
  bottom: {backdropIn: 160, backdropOut: 120, cardIn: 220, cardOut: 180},
}

/** How long a dialog takes to go, in milliseconds. */
export function leavingTime(placement: DialogPlacement): number {
  return durations[placement].cardOut
}

export function useDialogMotion(isShown: boolean, placement: DialogPlacement) {
  const backdrop = useSharedValue(0)
  const presence = useSharedValue(0)
  const scale = useSharedValue(HIDDEN_SCALE)
  const {backdropIn, backdropOut, cardIn, cardOut} = durations[placement]

  useEffect(() => {
    const target = isShown ? 1 : 0
    backdrop.set(withTiming(target, {duration: isShown ? backdropIn : backdropOut}))
    presence.set(withTiming(target, {duration: isShown ? cardIn : cardOut}))
    scale.set(isShown ? withSpring(1, growth) : withTiming(HIDDEN_SCALE, {duration: cardOut}))
  }, [isShown, backdrop, presence, scale, backdropIn, backdropOut, cardIn, cardOut])

  const backdropStyle = useAnimatedStyle(() => ({opacity: backdrop.get()}))
  const growingStyle = useAnimatedStyle(() => ({
    opacity: presence.get(),
    transform: [{scale: scale.get()}],
  }))
  const risingStyle = useAnimatedStyle(() => ({
    // A little more than its height, as it doesn't stand on the window's edge.
    transform: [{translateY: `${(1 - presence.get()) * 120}%`}],
  }))
  return {backdropStyle, cardStyle: placement === 'center' ? growingStyle : risingStyle}
}
