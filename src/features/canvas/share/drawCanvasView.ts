import {ClipOp, type SkCanvas, Skia, type SkImage} from '@shopify/react-native-skia'
import {decodePicture} from '@/ui/drawing/decodePicture'
import {tileThumbnailPlaceholder} from '@/ui/images'
import type {CanvasInstance} from '../world/instances'
import type {CanvasSnapshotColors, CanvasView} from './canvasView'

const DENSITY = 2
const CORNER = 3

/** A tile whose picture can't be read keeps its colour. */
export async function drawCanvasView(
  {instances, camera, viewport}: CanvasView,
  colors: CanvasSnapshotColors,
): Promise<SkImage> {
  const pictures = await Promise.all(instances.map(pictureOf))
  const surface = Skia.Surface.MakeOffscreen(viewport.width * DENSITY, viewport.height * DENSITY)
  if (!surface) throw new Error('No room for a picture of the canvas')

  const canvas = surface.getCanvas()
  canvas.clear(Skia.Color(colors.background))
  canvas.scale(DENSITY, DENSITY)
  canvas.translate(viewport.width / 2, viewport.height / 2)
  canvas.scale(camera.scale, camera.scale)
  canvas.translate(-camera.camX, -camera.camY)
  instances.forEach((instance, index) => {
    drawTile(canvas, instance, pictures[index] ?? null, colors.emptyTile)
  })
  surface.flush()

  const snapshot = surface.makeImageSnapshot()
  for (const picture of pictures) picture?.dispose()
  return snapshot.makeNonTextureImage() ?? snapshot
}

function pictureOf({element}: CanvasInstance): Promise<SkImage | null> {
  const source = tileThumbnailPlaceholder(element.id, element.image) ?? element.image
  const isMissing = typeof source === 'object' && source.uri === ''
  return isMissing ? Promise.resolve(null) : decodePicture(source).catch(() => null)
}

function drawTile(
  canvas: SkCanvas,
  {worldX, worldY, width, height, placeholderColor}: CanvasInstance,
  picture: SkImage | null,
  emptyColor: string,
) {
  const frame = Skia.XYWHRect(worldX, worldY, width, height)
  const paint = Skia.Paint()
  paint.setAntiAlias(true)
  canvas.save()
  canvas.clipRRect(Skia.RRectXY(frame, CORNER, CORNER), ClipOp.Intersect, true)
  paint.setColor(Skia.Color(placeholderColor ?? emptyColor))
  canvas.drawRect(frame, paint)
  if (picture) {
    const scale = Math.max(width / picture.width(), height / picture.height())
    const [w, h] = [width / scale, height / scale]
    const middle = Skia.XYWHRect((picture.width() - w) / 2, (picture.height() - h) / 2, w, h)
    canvas.drawImageRect(picture, middle, frame, paint)
  }
  canvas.restore()
}
