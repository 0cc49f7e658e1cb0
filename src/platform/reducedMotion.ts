import {useSyncExternalStore} from 'react'
import {AccessibilityInfo} from 'react-native'
import {useReducedMotion as getSettingAtStart} from 'react-native-reanimated'

// No hook in spite of its name: it tells the setting that the app started with.
// oxlint-disable-next-line react/rules-of-hooks
let isReduced = getSettingAtStart()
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
