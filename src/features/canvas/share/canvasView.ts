import type {Size} from '@/platform/geometry'
import type {CanvasCamera} from '../camera/camera'
import type {CanvasInstance} from '../world/instances'

/** What the user sees of a canvas at one moment. */
export type CanvasView = {
  instances: readonly CanvasInstance[]
  camera: CanvasCamera
  viewport: Size
}

export type CanvasSnapshotColors = {background: string; emptyTile: string}
