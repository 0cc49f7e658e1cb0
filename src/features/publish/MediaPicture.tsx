import {StyleSheet} from 'react-native'
import {AppImage} from '@/ui/images'
import type {MediaPictureProps} from './MediaPicture.types'

/** A photo, or the first picture of a video, that covers the view around it. */
export function MediaPicture({uri}: MediaPictureProps) {
  return <AppImage source={uri} contentFit="cover" style={StyleSheet.absoluteFill} />
}
