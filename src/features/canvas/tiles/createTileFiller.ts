import type {Size} from '@/platform/geometry'
import {type CanvasCamera, viewportRect} from '../camera/camera'
import type {CanvasInstance} from '../world/instances'
import {type CanvasWorld, instancesWithin, nearestFirst} from '../world/world'
import {fillSlots} from './fillSlots'

// Each new picture costs a good part of a frame.
const TILES_PER_FRAME = 3
const TILES_PER_MOVING_FRAME = 2
const FIRST_TILES = 24
/** Around the window, in screen points. */
const MARGIN = 100
/** Phones decode pictures for the size that they have at scale 1. */
const LARGE_SCALE = 1.5
/** In screen points per ms. Nobody recognises a picture that rushes by faster. */
const FLIGHT_SPEED = 1
// After the camera's last step, in ms.
const LANDED_AFTER = 80
const AT_REST_AFTER = 200

type Scene = {world: CanvasWorld; viewport: Size; view: CanvasCamera}

/** Brings pictures into and near the window, some in every frame, from the middle outwards. */
export function createTileFiller(firstScene: Scene) {
  let scene = firstScene
  let wanted: readonly CanvasInstance[] | null = wantedTiles(scene)
  let slots = fillSlots([], wanted, FIRST_TILES, lookAt(scene, true))
  let flight = {speed: 0, steppedAt: 0}
  let frame: number | undefined
  let tellView = () => {}

  function fill() {
    frame = undefined
    const sinceStep = performance.now() - flight.steppedAt
    if (flight.speed < FLIGHT_SPEED || sinceStep > LANDED_AFTER) {
      const isMoving = sinceStep < AT_REST_AFTER
      const limit = isMoving ? TILES_PER_MOVING_FRAME : TILES_PER_FRAME
      wanted ??= wantedTiles(scene)
      // Fades cost frames, and nobody sees them while the world moves.
      const filled = fillSlots(slots, wanted, limit, lookAt(scene, !isMoving))
      if (filled === slots) return
      slots = filled
      tellView()
    }
    fillSoon()
  }

  function fillSoon() {
    frame ??= requestAnimationFrame(fill)
  }

  return {
    getSlots: () => slots,

    subscribe(tell: () => void) {
      tellView = tell
      fillSoon()
      return () => {
        tellView = () => {}
        if (frame !== undefined) cancelAnimationFrame(frame)
        frame = undefined
      }
    },

    show(world: CanvasWorld, viewport: Size) {
      scene = {...scene, world, viewport}
      wanted = null
      fillSoon()
    },

    follow(view: CanvasCamera) {
      const {camX, camY, scale} = scene.view
      const now = performance.now()
      const panned = Math.hypot(view.camX - camX, view.camY - camY) * scale
      const zoomed = (Math.abs(view.scale - scale) / scale) * (scene.viewport.height / 2)
      flight = {speed: (panned + zoomed) / (now - flight.steppedAt), steppedAt: now}
      scene = {...scene, view}
      wanted = null
      fillSoon()
    },
  }
}

function lookAt({view}: Scene, fadesIn: boolean) {
  return {fadesIn, isLarge: view.scale > LARGE_SCALE}
}

function wantedTiles({world, viewport, view}: Scene) {
  const size = {width: viewport.width + 2 * MARGIN, height: viewport.height + 2 * MARGIN}
  const instances = instancesWithin(world, viewportRect(view, size))
  return nearestFirst(instances, {x: view.camX, y: view.camY}, size)
}
