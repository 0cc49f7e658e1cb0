import {ClipOp, type SkCanvas, Skia, type SkImage, TileMode} from '@shopify/react-native-skia'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {decodePicture} from '@/ui/drawing/decodePicture'
import {getContentTreatment} from '@/ui/elements'
import {tileThumbnailPlaceholder} from '@/ui/images'
import type {CanvasInstance} from '../world/instances'
import type {CanvasSnapshotColors, CanvasView} from './canvasView'

const DENSITY = 2
const CORNER = 3
/** Of a covered tile's width. */
const BLUR = 0.15

/** A tile whose picture can't be read keeps its colour. */
export async function drawCanvasView(
  {instances, camera, viewport}: CanvasView,
  colors: CanvasSnapshotColors,
): Promise<SkImage> {
  const surface = Skia.Surface.MakeOffscreen(viewport.width * DENSITY, viewport.height * DENSITY)
  if (!surface) throw new Error('No room for a picture of the canvas')

  const canvas = surface.getCanvas()
  canvas.clear(Skia.Color(colors.background))
  canvas.scale(DENSITY, DENSITY)
  canvas.translate(viewport.width / 2, viewport.height / 2)
  canvas.scale(camera.scale, camera.scale)
  canvas.translate(-camera.camX, -camera.camY)
  for (const tile of instances) drawColor(canvas, tile, colors.emptyTile)

  const elements = new Map(instances.map(({element}) => [element.id, element]))
  const drawings = [...elements.values()].map(async element => {
    const picture = await pictureOf(element).catch(() => null)
    if (!picture) return
    const isCovered = getContentTreatment(element.id, element) !== 'Show'
    for (const tile of instances)
      if (tile.element.id === element.id) drawPicture(canvas, tile, picture, isCovered)
    // At once, or a phone would have to hold them all.
    surface.flush()
    picture.dispose()
  })
  await Promise.all(drawings)

  const snapshot = surface.makeImageSnapshot()
  return snapshot.makeNonTextureImage() ?? snapshot
}

async function pictureOf({id, image}: ElementTileItem): Promise<SkImage | null> {
  const source = tileThumbnailPlaceholder(id, image) ?? image
  const isMissing = typeof source === 'object' && source.uri === ''
  return isMissing ? null : decodePicture(source)
}

function drawColor(canvas: SkCanvas, tile: CanvasInstance, emptyColor: string) {
  const paint = Skia.Paint()
  paint.setAntiAlias(true)
  paint.setColor(Skia.Color(tile.placeholderColor ?? emptyColor))
  canvas.drawRRect(frameOf(tile), paint)
}

function drawPicture(canvas: SkCanvas, tile: CanvasInstance, picture: SkImage, isCovered: boolean) {
  const {width, height} = tile
  const frame = frameOf(tile)
  const paint = Skia.Paint()
  const blur = width * BLUR
  if (isCovered) paint.setImageFilter(Skia.ImageFilter.MakeBlur(blur, blur, TileMode.Clamp))

  const scale = Math.max(width / picture.width(), height / picture.height())
  const [w, h] = [width / scale, height / scale]
  const middle = Skia.XYWHRect((picture.width() - w) / 2, (picture.height() - h) / 2, w, h)
  canvas.save()
  canvas.clipRRect(frame, ClipOp.Intersect, true)
  canvas.drawImageRect(picture, middle, frame.rect, paint)
  canvas.restore()
}

function frameOf({worldX, worldY, width, height}: CanvasInstance) {
  return Skia.RRectXY(Skia.XYWHRect(worldX, worldY, width, height), CORNER, CORNER)
}
