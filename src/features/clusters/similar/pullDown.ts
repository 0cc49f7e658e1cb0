const DECISION_DISTANCE = 6
const MOST_SIDEWAYS = 16
const COMPLETE_DISTANCE = 96
const FAST_DISTANCE = 56
/** In points per second. */
const FAST_VELOCITY = 1000

/** Whether a finger that has come so far pulls the page down; undefined while that is open. */
export function isPullDown({x, y}: {x: number; y: number}, isAtTop: boolean): boolean | undefined {
  'worklet'
  const across = Math.abs(x)
  const along = Math.abs(y)
  if (across < DECISION_DISTANCE && along < DECISION_DISTANCE) return undefined
  return isAtTop && y > 0 && along > across && across <= MOST_SIDEWAYS
}

/** Whether the page goes, once the finger lets go of it. */
export function sendsBack(distance: number, velocity: number): boolean {
  'worklet'
  return distance >= COMPLETE_DISTANCE || (distance >= FAST_DISTANCE && velocity >= FAST_VELOCITY)
}
