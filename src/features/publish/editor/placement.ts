import type {Size} from '@/platform/geometry'
import type {PhotoRegion} from '@/platform/photos/photoRendering'

export function regionSize(photo: Size, {w, h}: PhotoRegion): Size {
  return {width: photo.width * w, height: photo.height * h}
}

/** Where the whole photo lies in a view that is covered by one region of it. */
export function placeBehind(view: Size, photo: Size, region: PhotoRegion) {
  const {width, height} = regionSize(photo, region)
  const scale = Math.max(view.width / width, view.height / height)
  return {
    left: (view.width - width * scale) / 2 - region.x * photo.width * scale,
    top: (view.height - height * scale) / 2 - region.y * photo.height * scale,
    width: photo.width * scale,
    height: photo.height * scale,
  }
}
