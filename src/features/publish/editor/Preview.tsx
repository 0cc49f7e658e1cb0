import {fitInto, type Size} from '@/platform/geometry'
import type {WorkingImage} from '@/platform/photos/workingCopy'
import type {MediaEdit} from '../publishMedia'
import {FilteredPhoto} from './FilteredPhoto'
import {filterMatrix} from './filters'
import {regionSize} from './placement'

type PreviewProps = {photo: WorkingImage; edit: MediaEdit; area: Size}

/** The photo as it will be published, as large as the area allows. */
export function Preview({photo, edit, area}: PreviewProps) {
  return (
    <FilteredPhoto
      photo={photo}
      region={edit.crop}
      size={fitInto(area, regionSize(photo, edit.crop))}
      colorMatrix={filterMatrix(edit.filter)}
    />
  )
}
