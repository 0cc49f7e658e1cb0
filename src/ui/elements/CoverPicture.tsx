import type {ComponentProps} from 'react'
import {treatmentFor, useContentFilterStore} from '@/data/repositories/contentFiltering'
import type {ImageSource} from '@/data/repositories/records/images'
import {gridThumbnailSource} from '@/ui/images'
import {BlurrablePicture} from './BlurrablePicture'

type CoverPictureProps = Omit<ComponentProps<typeof BlurrablePicture>, 'source' | 'isBlurred'> & {
  cover: ImageSource | null | undefined
}

/** Of a collection, blurred for those who do not want to see its like. */
export function CoverPicture({cover, ...picture}: CoverPictureProps) {
  const isBlurred = useContentFilterStore(
    ({settings}) => typeof cover === 'object' && treatmentFor(cover ?? {}, settings) !== 'Show',
  )
  if (!cover) return null
  return <BlurrablePicture source={gridThumbnailSource(cover)} isBlurred={isBlurred} {...picture} />
}
