const STICKY_TRANSITION_DISTANCE = 80

/** How solid the bar is, from 0 to 1: wholly when the bottom of the hero has reached its own. */
export function stickyProgressAt(scrollY: number, heroBottom: number, barHeight: number): number {
  'worklet'
  const end = heroBottom - barHeight
  if (end <= 0) return 0
  const distance = Math.min(STICKY_TRANSITION_DISTANCE, end)
  return Math.min(Math.max((scrollY - (end - distance)) / distance, 0), 1)
}
