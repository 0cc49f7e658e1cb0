/** The finger has to move this far before it is clear what it wants. */
const DECISION_THRESHOLD = 4
const PULL_RESISTANCE = 0.5
const MAX_PULL_DISTANCE = 112
/** Let go from here on, and the list refreshes. */
export const REFRESH_TRIGGER_DISTANCE = 84
/** Where the list waits for its refresh. */
export const REFRESH_HOLD_DISTANCE = 60

const FULLY_OPAQUE_AT = 12
const INDICATOR_RISE = 18
const SMALLEST_INDICATOR = 0.72

type Travel = {x: number; y: number}

/** Whether a touch pulls the list down or belongs to the list; undefined while it is unclear. */
export function isPull(travel: Travel, mayPull: boolean): boolean | undefined {
  'worklet'
  const across = Math.abs(travel.x)
  const along = Math.abs(travel.y)
  if (across < DECISION_THRESHOLD && along < DECISION_THRESHOLD) return undefined
  return mayPull && along > across && travel.y > 0
}

export function pulledBy(travelY: number): number {
  'worklet'
  return Math.min(Math.max(travelY * PULL_RESISTANCE, 0), MAX_PULL_DISTANCE)
}

export function indicatorLook(distance: number) {
  'worklet'
  const grown = Math.min(distance / REFRESH_TRIGGER_DISTANCE, 1)
  return {
    opacity: Math.min(distance / FULLY_OPAQUE_AT, 1),
    transform: [
      {translateY: INDICATOR_RISE * (grown - 1)},
      {scale: SMALLEST_INDICATOR + (1 - SMALLEST_INDICATOR) * grown},
    ],
  }
}
