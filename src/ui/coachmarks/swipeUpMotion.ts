import {Easing, interpolate} from 'react-native-reanimated'

/** A sweep and the rest after it. */
export const SWIPE_ROUND_MS = 2270

const RELEASE_MS = 832
const CONTENT_TRAVEL = -42
const RELEASE_RETURN_MS = 420
const settle = Easing.out(Easing.back(1.5))

const ENTER_END_PROGRESS = 0.0966
const RELEASE_PROGRESS = 0.6207
const RELEASE_END_PROGRESS = 0.6828

// The finger sets out, speeds up, slows down and lets go.
const MOMENTS_MS = [0, 141, 239, RELEASE_MS, 907, 1270]
const PROGRESS = [0, ENTER_END_PROGRESS, 0.1655, RELEASE_PROGRESS, RELEASE_END_PROGRESS, 1]

/** The finger, at a moment of a round in ms, without regard to the content beneath it. */
export function fingerAt(moment: number) {
  'worklet'
  const progress = interpolate(moment, MOMENTS_MS, PROGRESS, 'clamp')
  return {
    opacity: interpolate(progress, [0, ENTER_END_PROGRESS, RELEASE_END_PROGRESS, 1], [0, 1, 1, 0]),
    x: 24 * progress ** 2,
    y: 20 - 145 * progress,
    rotation: -30 + 30 * progress,
    isPressed: progress < RELEASE_PROGRESS,
  }
}

/** How far the content has risen with the finger; once released, it swings back. */
export function contentOffsetAt(moment: number): number {
  'worklet'
  if (moment < RELEASE_MS) {
    const progress = interpolate(moment, MOMENTS_MS, PROGRESS, 'clamp')
    return (CONTENT_TRAVEL * progress) / RELEASE_PROGRESS
  }
  const returned = Math.min((moment - RELEASE_MS) / RELEASE_RETURN_MS, 1)
  return CONTENT_TRAVEL * (1 - settle(returned))
}
