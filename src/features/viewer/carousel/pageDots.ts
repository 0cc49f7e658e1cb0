import {clamp} from 'react-native-reanimated'

// Runs on the UI thread. Positions count pages and may lie between two; lengths are in points.

export const CAROUSEL_PAGE_INDICATOR_SIZE = 6
const CAROUSEL_PAGE_INDICATOR_GAP = 6
export const CAROUSEL_PAGE_INDICATOR_MAX_VISIBLE_COUNT = 5
const CAROUSEL_PAGE_INDICATOR_ACTIVE_WIDTH = 24
const CAROUSEL_PAGE_INDICATOR_INACTIVE_OPACITY = 0.32

/** From one dot to the next, and from one page of a scrub to the next. */
const DOT_STEP = CAROUSEL_PAGE_INDICATOR_SIZE + CAROUSEL_PAGE_INDICATOR_GAP
const GROWTH = CAROUSEL_PAGE_INDICATOR_ACTIVE_WIDTH - CAROUSEL_PAGE_INDICATOR_SIZE

/** More pages than dots to be seen at once make the row slide. */
type DotRow = {count: number; maxVisible: number; circular?: boolean}

export function getCarouselPageIndicatorViewportWidth(
  count: number,
  maxVisible = CAROUSEL_PAGE_INDICATOR_MAX_VISIBLE_COUNT,
): number {
  const visible = Math.min(Math.max(count, 0), maxVisible)
  return visible === 0 ? 0 : CAROUSEL_PAGE_INDICATOR_ACTIVE_WIDTH + (visible - 1) * DOT_STEP
}

/** Straight lines from point to point, level beyond the first and the last. */
function interpolateClamped(value: number, points: readonly (readonly [number, number])[]) {
  'worklet'
  let [fromX, fromY] = points[0] ?? [0, 0]
  if (value <= fromX) return fromY
  for (const [toX, toY] of points) {
    if (value <= toX) return fromY + ((value - fromX) / (toX - fromX)) * (toY - fromY)
    fromX = toX
    fromY = toY
  }
  return fromY
}

function getCarouselPageIndicatorTrackOffset(position: number, row: DotRow): number {
  'worklet'
  if (row.count <= row.maxVisible) return 0
  return -clamp(position - 2, 0, row.count - row.maxVisible) * DOT_STEP
}

/** Dots shrink towards the ends of the window, and are gone beyond. */
function getCarouselPageIndicatorDotScale(index: number, position: number, row: DotRow) {
  'worklet'
  const {count, maxVisible} = row
  if (count <= maxVisible) return 1
  const last = count - 1
  if (index === 0)
    return interpolateClamped(position, [
      [2, 1],
      [2.5, 0],
    ])
  if (index === last)
    return interpolateClamped(position, [
      [index - 2.5, 0],
      [index - 2, 1],
    ])

  const half = (maxVisible - 1) / 2
  const distance = clamp(position, half, last - half) - index
  const isNearStart = index < maxVisible
  const isNearEnd = !isNearStart && index > last - maxVisible
  if (isNearStart && distance < 0) return 1
  if (isNearEnd && distance > 0) return 1
  return interpolateClamped(Math.abs(distance), [
    [1, 1],
    [2, 0.8],
    [2.5, 0],
  ])
}

function getCarouselPageIndicatorCircularFocus(index: number, count: number, position: number) {
  'worklet'
  if (count <= 0) return 0
  const distance = Math.abs(index - (((position % count) + count) % count))
  return Math.max(0, 1 - Math.min(distance, count - distance))
}

/** Where a dot is drawn, how large and how clear. The page in view has the long one. */
export function getCarouselPageIndicatorDotGeometry(index: number, progress: number, row: DotRow) {
  'worklet'
  const {count, maxVisible, circular = false} = row
  const around = circular && count > 0 ? ((progress % count) + count) % count : progress
  const position = circular && count > maxVisible && around >= count - 0.5 ? around - count : around
  const wraps = circular && count <= maxVisible

  const focus = wraps
    ? getCarouselPageIndicatorCircularFocus(index, count, position)
    : Math.max(0, 1 - Math.abs(position - index))
  const previous = Math.floor(position)
  const fraction = position - previous
  const next = wraps ? (previous + 1) % count : previous + 1
  const isBefore = (page: number) => page >= 0 && page < index
  const focusBefore = (isBefore(previous) ? 1 - fraction : 0) + (isBefore(next) ? fraction : 0)

  const fullWidth = CAROUSEL_PAGE_INDICATOR_SIZE + GROWTH * focus
  const scale = getCarouselPageIndicatorDotScale(index, position, row)
  const height = CAROUSEL_PAGE_INDICATOR_SIZE * scale
  return {
    left:
      index * DOT_STEP +
      GROWTH * focusBefore +
      getCarouselPageIndicatorTrackOffset(position, row) +
      (fullWidth * (1 - scale)) / 2,
    top: (CAROUSEL_PAGE_INDICATOR_SIZE - height) / 2,
    width: fullWidth * scale,
    height,
    borderRadius: height / 2,
    opacity:
      CAROUSEL_PAGE_INDICATOR_INACTIVE_OPACITY +
      (1 - CAROUSEL_PAGE_INDICATOR_INACTIVE_OPACITY) * focus,
  }
}

/** The page that a finger has reached along the dots, one for each step. */
export function resolveMediaScrubPage(anchor: number, travel: number, count: number): number {
  'worklet'
  const steps = Math.sign(travel) * Math.round(Math.abs(travel) / DOT_STEP)
  return clamp(anchor + steps, 0, count - 1)
}
