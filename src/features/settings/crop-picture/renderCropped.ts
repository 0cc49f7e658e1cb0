import type {Size} from '@/platform/geometry'
import {renderPhoto} from '@/platform/photos/photoRendering'
import {computeCropRect, type Zoom} from './cropWindow'

type CroppedPicture = {
  uri: string
  /** Of the picture or a reduced copy: only its shape matters. */
  pictureSize: Size
  cropSize: number
  zoom: Zoom
  /** Of the file, in pixels: the window may be smaller, where it has little room. */
  side: number
}

/** A square file of what the window shows. */
export function renderCropped({uri, pictureSize, cropSize, zoom, side}: CroppedPicture) {
  const rect = computeCropRect(pictureSize, cropSize, zoom)
  return renderPhoto(uri, {
    region: {
      x: rect.originX / pictureSize.width,
      y: rect.originY / pictureSize.height,
      w: rect.width / pictureSize.width,
      h: rect.height / pictureSize.height,
    },
    longestSide: side,
    isSquare: true,
    quality: 1,
  })
}
