import type {ComponentProps} from 'react'
import {StyleSheet} from 'react-native'
import {treatmentFor, useContentFilterStore} from '@/data/repositories/contentFiltering'
import type {ImageSource} from '@/data/repositories/records/images'
import {AppImage, gridThumbnailSource} from '@/ui/images'
import {CONTENT_BLUR_RADIUS} from './useContentTreatment'

type CoverPictureProps = Omit<ComponentProps<typeof AppImage>, 'source'> & {
  cover: ImageSource | null | undefined
}

/** Of a collection. It fills its frame, and is blurred for those who do not want to see its like. */
export function CoverPicture({cover, ...picture}: CoverPictureProps) {
  const isBlurred = useContentFilterStore(
    ({settings}) => typeof cover === 'object' && treatmentFor(cover ?? {}, settings) !== 'Show',
  )
  if (!cover) return null
  return (
    <AppImage
      source={gridThumbnailSource(cover)}
      contentFit="cover"
      blurRadius={isBlurred ? CONTENT_BLUR_RADIUS : 0}
      style={StyleSheet.absoluteFill}
      {...picture}
    />
  )
}
