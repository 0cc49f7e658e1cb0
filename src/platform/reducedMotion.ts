import {AccessibilityInfo} from 'react-native'
import {ReduceMotion, useReducedMotion as getSettingAtStart} from 'react-native-reanimated'
import {createStore} from './createStore'

// No hook in spite of its name: it tells the setting that the app started with.
// oxlint-disable-next-line react/rules-of-hooks
const isReducedAtStart = getSettingAtStart()
const useMotionSetting = createStore(() => ({isReduced: isReducedAtStart}))

AccessibilityInfo.addEventListener('reduceMotionChanged', isReduced =>
  useMotionSetting.setState({isReduced}),
)

/** Follows the system's setting while the app runs; the animation library's own hook does not. */
export function useReducedMotion(): boolean {
  return useMotionSetting(setting => setting.isReduced)
}

/** What the animation library must be told, which by itself goes on as it started. */
export function useReduceMotionOverride(): ReduceMotion | null {
  const isReducedNow = useReducedMotion()
  if (isReducedNow === isReducedAtStart) return null
  return isReducedNow ? ReduceMotion.Always : ReduceMotion.Never
}
