import type {SkImage} from '@shopify/react-native-skia'
import {loadDrawingLibrary} from '@/ui/drawing/loadDrawingLibrary'
import type {CanvasSnapshotColors, CanvasView} from './canvasView'

/** Draws the view anew: a phone can't copy pictures from where its graphics chip keeps them. */
export async function takeCanvasSnapshot(
  view: CanvasView,
  colors: CanvasSnapshotColors,
): Promise<SkImage> {
  await loadDrawingLibrary()
  const {drawCanvasView} = await import('./drawCanvasView')
  return drawCanvasView(view, colors)
}
