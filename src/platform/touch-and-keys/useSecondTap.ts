import {useRef} from 'react'
import {DOUBLE_TAP_MS} from './doubleTap'

/** From the end of the first to the end of the second, which takes a while itself. */
const GUARD_MS = DOUBLE_TAP_MS + 100
/** Of the finger, in points. */
const WIDTH = 24

/** Where a finger has tapped, in the window. */
export type Tap = {pageX: number; pageY: number}

/** For rows that move when one of them is tapped: a second tap there was meant for what was there before. */
export function useSecondTap() {
  const last = useRef({time: 0, pageX: 0, pageY: 0})

  return function isSecondTap({pageX, pageY}: Tap): boolean {
    const {current: before} = last
    const time = Date.now()
    const isNear = Math.hypot(pageX - before.pageX, pageY - before.pageY) < WIDTH
    if (isNear && time - before.time < GUARD_MS) return true
    last.current = {time, pageX, pageY}
    return false
  }
}
