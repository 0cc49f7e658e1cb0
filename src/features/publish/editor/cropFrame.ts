import type {Size} from '@/platform/geometry'
import type {PhotoRegion} from '@/platform/photos/photoRendering'

export type Place = {left: number; top: number}

/** Where a finger has brought the frame, which never leaves the photo. */
export function draggedFrame(
  start: Place,
  finger: {translationX: number; translationY: number},
  photo: Size,
  {w, h}: PhotoRegion,
): Place {
  'worklet'
  const {translationX, translationY} = finger
  return {
    left: Math.min(Math.max(start.left + translationX, 0), (1 - w) * photo.width),
    top: Math.min(Math.max(start.top + translationY, 0), (1 - h) * photo.height),
  }
}

export function framePlace({x, y}: PhotoRegion, photo: Size): Place {
  return {left: x * photo.width, top: y * photo.height}
}
