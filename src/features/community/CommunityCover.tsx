import {StyleSheet} from 'react-native'
import {imageFromUrl} from '@/data/repositories/mappers/images'
import {AppImage} from '@/ui/images'

/** Fills its frame, which shows through until there is one. */
export function CommunityCover({url}: {url: string | null}) {
  if (!url) return null
  return (
    <AppImage
      source={imageFromUrl(url)}
      contentFit="cover"
      cachePolicy="memory-disk"
      transition={150}
      style={StyleSheet.absoluteFill}
    />
  )
}
