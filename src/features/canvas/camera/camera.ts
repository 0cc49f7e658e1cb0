import type {Size} from '@/platform/geometry'
import type {WorldRect} from '../world/instances'
import type {WorldPoint} from '../world/layout'

// Runs on the UI thread while fingers move.

export const MIN_SCALE = 0.55
/** Where the camera settles after the entry, or after new elements. */
export const INITIAL_SCALE = 1
export const MAX_SCALE = 3.25
/** A pinch that starts here or nearer may open the viewer. */
const OPEN_VIEWER_ARM_SCALE = 3
/** So near does such a pinch come at most, … */
const OPEN_VIEWER_SCALE = 4.1
/** … and this much must the fingers ask for. */
const OPEN_VIEWER_TRIGGER_SCALE = 4.4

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

export function canOpen(scale: number) {
  'worklet'
  return scale >= OPEN_VIEWER_ARM_SCALE
}

export type PinchStart = {camera: CanvasCamera; focal: WorldPoint}

export type Pinch = {
  camera: CanvasCamera
  /** Where the camera may stay once the fingers have left. */
  lastingCamera: CanvasCamera
  asksToOpen: boolean
  /** From 0 to 1, how far the viewer has come forward. */
  openProgress: number
}

/** The world point that was between the fingers stays there, so that a pinch pans as well. */
export function pinch(start: PinchStart, factor: number, focal: WorldPoint, viewport: Size): Pinch {
  'worklet'
  const isArmed = canOpen(start.camera.scale)
  const requested = start.camera.scale * factor
  const held = worldPointAt(start.focal, start.camera, viewport)
  const cameraAt = (scale: number) => ({
    camX: held.x - (focal.x - viewport.width / 2) / scale,
    camY: held.y - (focal.y - viewport.height / 2) / scale,
    scale,
  })
  const lastingScale = Math.min(Math.max(requested, MIN_SCALE), MAX_SCALE)
  const scale = isArmed && factor > 1 ? Math.min(requested, OPEN_VIEWER_SCALE) : lastingScale
  const way = (scale - OPEN_VIEWER_ARM_SCALE) / (OPEN_VIEWER_SCALE - OPEN_VIEWER_ARM_SCALE)
  const reached = isArmed ? Math.min(Math.max(way, 0), 1) : 0
  return {
    camera: cameraAt(scale),
    lastingCamera: cameraAt(lastingScale),
    asksToOpen: isArmed && factor > 1 && requested >= OPEN_VIEWER_TRIGGER_SCALE,
    openProgress: reached * reached * (3 - 2 * reached),
  }
}
