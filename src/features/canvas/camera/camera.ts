import type {Size} from '@/platform/geometry'
import type {WorldRect} from '../world/instances'
import type {WorldPoint} from '../world/layout'

// Runs on the UI thread while fingers move.

export const MIN_SCALE = 0.55
/** Where the camera settles after the entry, or after new elements. */
export const INITIAL_SCALE = 1
export const MAX_SCALE = 3.25

/** The world point in the middle of the window, and the screen points per world unit. */
export type CanvasCamera = {camX: number; camY: number; scale: number}

export function worldPointAt(screen: WorldPoint, camera: CanvasCamera, viewport: Size): WorldPoint {
  'worklet'
  return {
    x: camera.camX + (screen.x - viewport.width / 2) / camera.scale,
    y: camera.camY + (screen.y - viewport.height / 2) / camera.scale,
  }
}

/** The part of the world in view. */
export function viewportRect({camX, camY, scale}: CanvasCamera, {width, height}: Size): WorldRect {
  'worklet'
  const halfWidth = width / scale / 2
  const halfHeight = height / scale / 2
  return {
    left: camX - halfWidth,
    right: camX + halfWidth,
    top: camY - halfHeight,
    bottom: camY + halfHeight,
  }
}
