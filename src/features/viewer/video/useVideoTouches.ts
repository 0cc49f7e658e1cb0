import {useMemo} from 'react'
import {
  useExclusiveGestures,
  useLongPressGesture,
  useTapGesture,
} from 'react-native-gesture-handler'
import {useSteadyCallback} from '@/platform/useSteadyCallback'

type VideoTouches = {
  /** Across the screen, and down the video. */
  onTap: (finger: {x: number; y: number}) => void
  onHold: () => void
  /** Also follows touches that were no hold. */
  onLetGo: () => void
}

/** Tells a tap from a finger that stays. */
export function useVideoTouches(touches: VideoTouches) {
  const onTap = useSteadyCallback(touches.onTap)
  const onHold = useSteadyCallback(touches.onHold)
  const onLetGo = useSteadyCallback(touches.onLetGo)

  // A gesture that changes is set up anew, and on phones could miss that its finger has gone.
  const hold = useMemo(
    () => ({
      runOnJS: true,
      minDuration: 300,
      maxDistance: 20,
      touchAction: 'pan-y',
      onActivate: onHold,
      onFinalize: onLetGo,
    }),
    [onHold, onLetGo],
  )
  const tap = useMemo(
    () => ({
      runOnJS: true,
      maxDuration: 300,
      maxDistance: 12,
      touchAction: 'pan-y',
      onActivate: ({absoluteX: x, y}: {absoluteX: number; y: number}) => onTap({x, y}),
    }),
    [onTap],
  )
  return useExclusiveGestures(useLongPressGesture(hold), useTapGesture(tap))
}
