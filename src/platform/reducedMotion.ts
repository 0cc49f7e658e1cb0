import {useSyncExternalStore} from 'react'
import {AccessibilityInfo} from 'react-native'
import {ReduceMotion, useReducedMotion as getSettingAtStart} from 'react-native-reanimated'

// No hook in spite of its name: it tells the setting that the app started with.
// oxlint-disable-next-line react/rules-of-hooks
const isReducedAtStart = getSettingAtStart()
let isReduced = isReducedAtStart
const listeners = new Set<() => void>()

function update(isOn: boolean) {
  if (isOn === isReduced) return
  isReduced = isOn
  for (const listener of listeners) listener()
}

AccessibilityInfo.addEventListener('reduceMotionChanged', update)

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => {
    listeners.delete(listener)
  }
}

/** Follows the system's setting while the app runs; the animation library's own hook does not. */
export function useReducedMotion(): boolean {
  return useSyncExternalStore(subscribe, getReducedMotion, getReducedMotion)
}

export function getReducedMotion(): boolean {
  return isReduced
}

/** What the animation library must be told, which by itself goes on as it started. */
export function useReduceMotionOverride(): ReduceMotion | null {
  const isReducedNow = useReducedMotion()
  if (isReducedNow === isReducedAtStart) return null
  return isReducedNow ? ReduceMotion.Always : ReduceMotion.Never
}
