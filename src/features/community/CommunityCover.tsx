import {StyleSheet} from 'react-native'
import {imageFromUrl} from '@/data/repositories/mappers/images'
import {AppImage, FADE_IN_NEW} from '@/ui/images'

/** Fills its frame, which shows through until there is one. */
export function CommunityCover({url}: {url: string | null}) {
  if (!url) return null
  return (
    <AppImage
      source={imageFromUrl(url)}
      contentFit="cover"
      cachePolicy="memory-disk"
      transition={FADE_IN_NEW}
      style={StyleSheet.absoluteFill}
    />
  )
}
