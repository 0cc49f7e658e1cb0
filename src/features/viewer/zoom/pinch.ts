import type {Rect} from '@/platform/geometry'

// Runs on the UI thread. All places are in points from the top left corner of the screen.

const MIN_ZOOM_SCALE = 1
const MAX_ZOOM_SCALE = 6

/** The point between two fingers, and how far they are apart. */
export type Fingers = {x: number; y: number; distance: number}

export type Zoom = {scale: number; translateX: number; translateY: number}

/** What the fingers took hold of. */
export type Grip = {fingers: Fingers; frame: Rect; zoom: Zoom}

type Touch = {absoluteX: number; absoluteY: number}

export function fingersAt(one: Touch, other: Touch): Fingers {
  'worklet'
  const width = other.absoluteX - one.absoluteX
  const height = other.absoluteY - one.absoluteY
  return {
    x: one.absoluteX + width / 2,
    y: one.absoluteY + height / 2,
    // Never 0, as scales are divided by it.
    distance: Math.max(Math.hypot(width, height), 1),
  }
}

/** Keeps the point of the picture that lay between the fingers between them. */
export function zoomBetween({fingers: from, frame, zoom}: Grip, to: Fingers): Zoom {
  'worklet'
  const wanted = (zoom.scale * to.distance) / from.distance
  const scale = Math.min(Math.max(wanted, MIN_ZOOM_SCALE), MAX_ZOOM_SCALE)
  const growth = scale / zoom.scale
  const centerX = frame.x + frame.width / 2
  const centerY = frame.y + frame.height / 2

  return {
    scale,
    translateX: to.x - centerX - (from.x - centerX - zoom.translateX) * growth,
    translateY: to.y - centerY - (from.y - centerY - zoom.translateY) * growth,
  }
}
