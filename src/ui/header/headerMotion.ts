const SETTLED_EPSILON = 0.5
/** Two frames: a longer pause between two events does not let the header jump back. */
const MAX_SCROLL_EVENT_GAP_MS = 1000 / 30
const MAX_HEADER_REVEAL_SPEED = 700
const HEADER_FADE_END = 0.55

const HOME_HEADER_SHOW_VELOCITY_THRESHOLD = -0.1
const HOME_HEADER_HIDE_VELOCITY_THRESHOLD = 0.3

type ScrollStep = {
  headerHeight: number
  /** How far the header is pushed up. */
  headerOffset: number
  isDragged: boolean
  previousScrollY: number
  scrollY: number
  elapsedMs: number
}

/** Where a scrolled list takes its header: along with the finger, and back no faster than allowed. */
export function followScroll(step: ScrollStep): number {
  'worklet'
  const {headerHeight, headerOffset, isDragged, previousScrollY, scrollY, elapsedMs} = step

  const dragged = Math.min(Math.max(headerOffset + scrollY - previousScrollY, 0), headerHeight)
  // Pushed up further than the list has scrolled, the header would leave a gap.
  const wanted = Math.min(isDragged ? dragged : headerOffset, scrollY)

  const countedMs = Math.min(Math.max(elapsedMs, 0), MAX_SCROLL_EVENT_GAP_MS)
  const largestReveal = (MAX_HEADER_REVEAL_SPEED * countedMs) / 1000
  return Math.max(wanted, headerOffset - largestReveal)
}

type Release = {
  headerHeight: number
  headerOffset: number
  /** Where the list will come to rest. */
  projectedScrollY: number
  /** Above 0 while the content moves on. */
  velocityY: number
}

/** Whether a released header settles hidden, at its own height, or shown, at 0. */
export function getHomeHeaderSnapTarget(release: Release): number {
  'worklet'
  const {headerHeight, headerOffset, projectedScrollY, velocityY} = release
  if (headerHeight <= 0 || projectedScrollY <= headerHeight) return 0
  if (velocityY < HOME_HEADER_SHOW_VELOCITY_THRESHOLD) return 0
  if (velocityY > HOME_HEADER_HIDE_VELOCITY_THRESHOLD) return headerHeight
  return headerOffset > headerHeight / 2 ? headerHeight : 0
}

type Rest = {headerHeight: number; headerOffset: number; scrollY: number}

/** Where the header goes once the list rests; undefined if it may stay. */
export function restTarget({headerHeight, headerOffset, scrollY}: Rest): number | undefined {
  'worklet'
  if (headerOffset > scrollY + SETTLED_EPSILON) return 0
  const isSettled =
    headerOffset <= SETTLED_EPSILON || headerOffset >= headerHeight - SETTLED_EPSILON
  if (isSettled) return undefined
  return getHomeHeaderSnapTarget({
    headerHeight,
    headerOffset,
    projectedScrollY: scrollY,
    velocityY: 0,
  })
}

/** Whether a list starts above the lower edge of its header, which would leave a gap. */
export function leavesGap(headerOffset: number, scrollY: number): boolean {
  return headerOffset > SETTLED_EPSILON && scrollY < headerOffset
}

export function contentOpacity(headerOffset: number, headerHeight: number): number {
  'worklet'
  if (headerHeight <= 0) return 1
  return Math.min(Math.max(1 - headerOffset / (headerHeight * HEADER_FADE_END), 0), 1)
}
