import {cancelAnimation, makeMutable, withRepeat, withTiming} from 'react-native-reanimated'

const SWEEP_DURATION_MS = 1700

/** Where the band of light is on every skeleton: from 0, left of it, to 1, right of it. */
export const shimmerProgress = makeMutable(0)

let shimmeringCount = 0

/** Keeps the one sweep that all skeletons share going until the returned function is called. */
export function joinShimmer(): () => void {
  shimmeringCount += 1
  if (shimmeringCount === 1) {
    shimmerProgress.set(0)
    shimmerProgress.set(withRepeat(withTiming(1, {duration: SWEEP_DURATION_MS}), -1))
  }

  return () => {
    shimmeringCount -= 1
    if (shimmeringCount === 0) cancelAnimation(shimmerProgress)
  }
}
