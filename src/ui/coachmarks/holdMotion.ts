import {Easing} from 'react-native-reanimated'

export const HOLD_ROUND_MS = 2180

const PRESS_MS = 380
const LIFT_AT_MS = 730
const LIFT_MS = 450
/** The tile gives way a little after the finger, and comes back after it too. */
const TILE_DELAY_MS = 150

const press = Easing.inOut(Easing.ease)
const lift = Easing.out(Easing.cubic)

/** How far the finger is down, at a moment of a round in ms: from 0 to 1. */
export function fingerPressAt(moment: number): number {
  'worklet'
  if (moment < LIFT_AT_MS) return press(Math.min(Math.max(moment / PRESS_MS, 0), 1))
  return 1 - lift(Math.min((moment - LIFT_AT_MS) / LIFT_MS, 1))
}

export function tilePressAt(moment: number): number {
  'worklet'
  return fingerPressAt(moment - TILE_DELAY_MS)
}
