import type {AnimationObject} from 'lottie-react-native'
import {useEffect} from 'react'
import {type HapticEffect, playHapticAlways} from '@/platform/touch-and-keys/haptics'
import {framesToMs} from './symbolTimeline'

const LAUNCH_HAPTIC_BEATS: readonly (readonly [frame: number, effect: HapticEffect])[] = [
  [0, 'medium'],
  [12, 'soft'],
  [24, 'medium'],
]

/** Three beats with the symbol's first turn, until the splash leaves. */
export function useLaunchHaptics(symbol: AnimationObject, isPlaying: boolean) {
  useEffect(() => {
    if (!isPlaying) return
    const timers = LAUNCH_HAPTIC_BEATS.map(([frame, effect]) =>
      setTimeout(() => playHapticAlways(effect), framesToMs(frame, symbol)),
    )
    return () => timers.forEach(clearTimeout)
  }, [symbol, isPlaying])
}
