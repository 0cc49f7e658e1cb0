import {StyleSheet} from 'react-native'
import {AppImage} from '@/ui/images'
import type {MediaPictureProps} from './MediaPicture.types'

/** A photo, or the first picture of a video, which browsers take for no picture. */
export function MediaPicture({uri, kind}: MediaPictureProps) {
  return kind === 'video' ? (
    <video key={uri} src={uri} muted playsInline preload="metadata" style={COVERING} />
  ) : (
    <AppImage source={uri} contentFit="cover" style={StyleSheet.absoluteFill} />
  )
}

const COVERING = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  objectFit: 'cover',
} as const
