import {useRef} from 'react'
import type {GestureResponderEvent} from 'react-native'

const GUARD_MS = 400
/** Of the finger, in points. */
const WIDTH = 24

/**
 * For rows that move when one of them is tapped: a second tap was meant for what was there before.
 * With its event, a tap elsewhere counts for itself.
 */
export function useSecondTap() {
  const last = useRef({time: 0, x: 0, y: 0})

  return function isSecondTap(event?: GestureResponderEvent): boolean {
    const {pageX: x, pageY: y} = event?.nativeEvent ?? {pageX: 0, pageY: 0}
    const {current: before} = last
    const time = Date.now()
    const isNear = Math.hypot(x - before.x, y - before.y) < WIDTH
    if (isNear && time - before.time < GUARD_MS) return true
    last.current = {time, x, y}
    return false
  }
}
