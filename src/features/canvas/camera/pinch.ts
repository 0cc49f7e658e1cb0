import type {Size} from '@/platform/geometry'
import type {WorldPoint} from '../world/layout'
import {type CanvasCamera, MAX_SCALE, MIN_SCALE, worldPointAt} from './camera'

// Runs on the UI thread while fingers move.

/** A pinch that starts here or nearer may open the viewer. */
const OPEN_VIEWER_ARM_SCALE = 3
/** So near does such a pinch come at most, … */
const OPEN_VIEWER_SCALE = 4.1
/** … and this much must the fingers ask for. */
const OPEN_VIEWER_TRIGGER_SCALE = 4.4

/** What a phone tells of the fingers at work. */
export type Fingers = {
  count: number
  /** By how much they spread since the pinch began. No finger that comes or goes changes it. */
  factor: number
  /** The middle between them, which leaps with each finger that comes or goes. */
  focal: WorldPoint
}

export type Pinch = {
  /** The zoom it began with, and the world point between its first fingers. */
  startScale: number
  startPoint: WorldPoint
  /** The world point between the fingers, … */
  held: WorldPoint
  /** … as long as there are so many. */
  fingerCount: number
  camera: CanvasCamera
  /** Where the camera may stay once the fingers have left. */
  lastingCamera: CanvasCamera
  asksToOpen: boolean
  /** From 0 to 1, how far the viewer has come forward. */
  openProgress: number
}

export function canOpen({startScale}: Pinch) {
  'worklet'
  return startScale >= OPEN_VIEWER_ARM_SCALE
}

export function beginPinch(camera: CanvasCamera, {count, focal}: Fingers, viewport: Size): Pinch {
  'worklet'
  const point = worldPointAt(focal, camera, viewport)
  return {
    startScale: camera.scale,
    startPoint: point,
    held: point,
    fingerCount: count,
    camera,
    lastingCamera: camera,
    asksToOpen: false,
    openProgress: 0,
  }
}

/**
 * The world point between the fingers stays there, so that a pinch pans as well. With another finger,
 * or one less, they take hold anew where the world is.
 */
export function movePinch(pinch: Pinch, {count, factor, focal}: Fingers, viewport: Size): Pinch {
  'worklet'
  const isSameHold = count === pinch.fingerCount
  const held = isSameHold ? pinch.held : worldPointAt(focal, pinch.camera, viewport)
  const cameraAt = (scale: number) => ({
    camX: held.x - (focal.x - viewport.width / 2) / scale,
    camY: held.y - (focal.y - viewport.height / 2) / scale,
    scale,
  })
  const isArmed = canOpen(pinch)
  const requested = pinch.startScale * factor
  const lastingScale = Math.min(Math.max(requested, MIN_SCALE), MAX_SCALE)
  const scale = isArmed && factor > 1 ? Math.min(requested, OPEN_VIEWER_SCALE) : lastingScale
  const way = (scale - OPEN_VIEWER_ARM_SCALE) / (OPEN_VIEWER_SCALE - OPEN_VIEWER_ARM_SCALE)
  const reached = isArmed ? Math.min(Math.max(way, 0), 1) : 0
  return {
    ...pinch,
    held,
    fingerCount: count,
    camera: cameraAt(scale),
    lastingCamera: cameraAt(lastingScale),
    asksToOpen: isArmed && factor > 1 && requested >= OPEN_VIEWER_TRIGGER_SCALE,
    openProgress: reached * reached * (3 - 2 * reached),
  }
}
