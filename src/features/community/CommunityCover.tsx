import {StyleSheet} from 'react-native'
import {imageFromUrl} from '@/data/repositories/mappers/images'
import {AppImage, FADE_IN_NEW, useSteadyPicture} from '@/ui/images'

type CommunityCoverProps = {
  url: string | null
  /** Of the text in its frame, once somebody has unfolded it. */
  isUnfolded?: boolean
}

/** Fills its frame, which shows through until there is one. */
export function CommunityCover({url, isUnfolded}: CommunityCoverProps) {
  const picture = useSteadyPicture(isUnfolded)
  if (!url) return null
  return (
    <AppImage
      ref={picture}
      source={imageFromUrl(url)}
      contentFit="cover"
      cachePolicy="memory-disk"
      transition={FADE_IN_NEW}
      style={StyleSheet.absoluteFill}
    />
  )
}
