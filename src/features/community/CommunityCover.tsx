import {StyleSheet} from 'react-native'
import {imageFromUrl} from '@/data/repositories/mappers/images'
import {AppImage, FADE_IN_NEW} from '@/ui/images'

type CommunityCoverProps = {
  url: string | null
  /** Its frame changes its height, for every step of which phones would load the picture anew. */
  isUnfolding?: boolean
}

/** Fills its frame, which shows through until there is one. */
export function CommunityCover({url, isUnfolding = false}: CommunityCoverProps) {
  if (!url) return null
  return (
    <AppImage
      source={imageFromUrl(url)}
      contentFit="cover"
      cachePolicy="memory-disk"
      transition={FADE_IN_NEW}
      allowDownscaling={!isUnfolding}
      style={StyleSheet.absoluteFill}
    />
  )
}
