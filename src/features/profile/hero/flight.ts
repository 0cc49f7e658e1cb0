import type {Rect, Size} from '@/platform/geometry'

export function between(from: number, to: number, progress: number): number {
  'worklet'
  return from + (to - from) * progress
}

/** Where the flying box is; `progress` runs from 0 to 1. */
export function boxAt(progress: number, from: Rect, to: Rect): Rect {
  'worklet'
  return {
    x: between(from.x, to.x, progress),
    y: between(from.y, to.y, progress),
    width: between(from.width, to.width, progress),
    height: between(from.height, to.height, progress),
  }
}

/**
 * How much a picture that is shown whole in a square must grow to cover a box. With this, the
 * picture keeps its size in the layout: phones load it anew for every other size.
 */
export function coveringScale({width, height}: Size, aspectRatio: number, side: number): number {
  'worklet'
  const shownWidth = side * Math.min(aspectRatio, 1)
  const shownHeight = side / Math.max(aspectRatio, 1)
  return Math.max(width / shownWidth, height / shownHeight)
}

type LabelEnds = {
  from: Rect
  sourceWidth: number
  targetLeft: number
  targetCenter: number
}

/** The left end and the vertical centre of the flying label, within the box. */
export function labelAt(progress: number, ends: LabelEnds) {
  'worklet'
  const {from, sourceWidth, targetLeft, targetCenter} = ends
  return {
    left: between((from.width - sourceWidth) / 2, targetLeft, progress),
    center: between(from.height / 2, targetCenter, progress),
  }
}
