import type {SkImage} from '@shopify/react-native-skia'
import type {Size} from '@/platform/geometry'
import {loadDrawingLibrary} from '@/ui/drawing/loadDrawingLibrary'
import type {CanvasCamera} from '../camera/camera'
import type {CanvasInstance} from '../world/instances'

/** What the user sees of a canvas at one moment. */
export type CanvasView = {
  instances: readonly CanvasInstance[]
  camera: CanvasCamera
  viewport: Size
}

export type CanvasSnapshotColors = {background: string; emptyTile: string}

/** Draws the view anew: a phone can't copy pictures from where its graphics chip keeps them. */
export async function takeCanvasSnapshot(
  view: CanvasView,
  colors: CanvasSnapshotColors,
): Promise<SkImage> {
  await loadDrawingLibrary()
  const {drawCanvasView} = await import('./drawCanvasView')
  return drawCanvasView(view, colors)
}
