import type {ComponentProps} from 'react'
import {StyleSheet} from 'react-native'
import {AppImage} from '@/ui/images'
import {CONTENT_BLUR_RADIUS} from './useContentTreatment'

type BlurrablePictureProps = Omit<ComponentProps<typeof AppImage>, 'blurRadius' | 'style'> & {
  isBlurred: boolean
}

/** Fills a frame that hides what lies beyond it. */
export function BlurrablePicture({isBlurred, ...picture}: BlurrablePictureProps) {
  return (
    <AppImage
      contentFit="cover"
      {...picture}
      blurRadius={isBlurred ? CONTENT_BLUR_RADIUS : 0}
      style={isBlurred ? styles.blurred : StyleSheet.absoluteFill}
    />
  )
}

const styles = StyleSheet.create({
  // Reaches beyond its frame, as a blurred picture pales towards its edges.
  blurred: {position: 'absolute', inset: -1.5 * CONTENT_BLUR_RADIUS},
})
