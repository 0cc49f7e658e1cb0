import type {Size} from '../geometry'
import type {PhotoRegion, PhotoRendering} from './photoRendering.types'

export const WHOLE_PHOTO: PhotoRegion = {x: 0, y: 0, w: 1, h: 1}

/** Whole pixels inside the picture: phones refuse to cut out any beyond its edges. */
export function regionPixels({x, y, w, h}: PhotoRegion, picture: Size) {
  const width = clamp(Math.round(w * picture.width), 1, picture.width)
  const height = clamp(Math.round(h * picture.height), 1, picture.height)
  return {
    originX: clamp(Math.round(x * picture.width), 0, picture.width - width),
    originY: clamp(Math.round(y * picture.height), 0, picture.height - height),
    width,
    height,
  }
}

export function renderedSize({width, height}: Size, rendering: PhotoRendering): Size {
  const {longestSide, isSquare} = rendering
  if (isSquare) return {width: longestSide, height: longestSide}
  const scale = Math.min(longestSide / Math.max(width, height), 1)
  return {
    width: Math.max(Math.round(width * scale), 1),
    height: Math.max(Math.round(height * scale), 1),
  }
}

function clamp(value: number, min: number, max: number) {
  return Math.min(Math.max(value, min), max)
}
