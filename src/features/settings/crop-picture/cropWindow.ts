import {clamp} from 'react-native-reanimated'
import type {Size} from '@/platform/geometry'

// A picture behind a square window, which it covers at scale 1. It is enlarged about the window's
// middle and then moved. Lengths in points, unless they are the picture's own.

const MIN_SCALE = 1
const MAX_SCALE = 4

export type Zoom = {scale: number; tx: number; ty: number}

/** A little beyond both ends, from where it springs back. */
export function pinchedScale(start: number, factor: number): number {
  'worklet'
  return clamp(start * factor, MIN_SCALE * 0.8, MAX_SCALE * 1.2)
}

/** The nearest zoom at which the picture covers the whole window. */
export function settledZoom({scale, tx, ty}: Zoom, cropSize: number): Zoom {
  'worklet'
  const settledScale = clamp(scale, MIN_SCALE, MAX_SCALE)
  const limit = ((settledScale - 1) * cropSize) / 2
  return {scale: settledScale, tx: clamp(tx, -limit, limit), ty: clamp(ty, -limit, limit)}
}

/** What the window shows, in whole pixels of the picture. */
export function computeCropRect({width, height}: Size, cropSize: number, {scale, tx, ty}: Zoom) {
  const pointsPerPixel = cropSize / Math.min(width, height)
  const side = Math.round(cropSize / (scale * pointsPerPixel))
  const half = cropSize / 2
  const origin = (shift: number, length: number) => {
    const windowEdge = half - (half + shift) / scale
    const pictureEdge = (cropSize - length * pointsPerPixel) / 2
    return clamp(Math.round((windowEdge - pictureEdge) / pointsPerPixel), 0, length - 1)
  }
  const originX = origin(tx, width)
  const originY = origin(ty, height)
  return {
    originX,
    originY,
    width: Math.max(Math.min(side, width - originX), 1),
    height: Math.max(Math.min(side, height - originY), 1),
  }
}
