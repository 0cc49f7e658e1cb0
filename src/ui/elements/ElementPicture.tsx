import {StyleSheet} from 'react-native'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import type {SensitiveContent} from '@/data/repositories/records/images'
import {AppImage, gridThumbnailSource, tileThumbCacheKey} from '@/ui/images'
import {CONTENT_BLUR_RADIUS, useContentTreatment} from './useContentTreatment'

type ElementPictureProps = {element: SensitiveContent & Pick<ElementTileItem, 'id' | 'image'>}

/** Fills a frame that hides what lies beyond it, and is blurred for those who asked for that. */
export function ElementPicture({element}: ElementPictureProps) {
  const isCovered = useContentTreatment(element.id, element) !== 'Show'
  return (
    <AppImage
      source={gridThumbnailSource(element.image)}
      cacheKey={tileThumbCacheKey(element.id)}
      contentFit="cover"
      // Phones would otherwise decode it again whenever it scrolls back into view.
      cachePolicy="memory-disk"
      transition={0}
      // Tiles exist only near the window, where every picture is wanted.
      loading="eager"
      blurRadius={isCovered ? CONTENT_BLUR_RADIUS : 0}
      style={isCovered ? styles.blurredPicture : StyleSheet.absoluteFill}
    />
  )
}

const styles = StyleSheet.create({
  // Reaches beyond its frame, as a blurred picture pales towards its edges.
  blurredPicture: {position: 'absolute', inset: -1.5 * CONTENT_BLUR_RADIUS},
})
