import type {Size} from '@/platform/geometry'
import type {ColorMatrix, PhotoRegion} from '@/platform/photos/photoRendering'
import type {WorkingImage} from '@/platform/photos/workingCopy'

export type FilteredPhotoProps = {
  photo: WorkingImage
  /** Covers the view. */
  region: PhotoRegion
  size: Size
  colorMatrix: ColorMatrix
}
