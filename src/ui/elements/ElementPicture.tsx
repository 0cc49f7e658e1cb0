import type {ElementTileItem} from '@/data/repositories/records/elements'
import type {SensitiveContent} from '@/data/repositories/records/images'
import {gridThumbnailSource, tileThumbCacheKey} from '@/ui/images'
import {BlurrablePicture} from './BlurrablePicture'
import {useContentTreatment} from './useContentTreatment'

type ElementPictureProps = {element: SensitiveContent & Pick<ElementTileItem, 'id' | 'image'>}

/** Blurred for those who asked for that. */
export function ElementPicture({element}: ElementPictureProps) {
  return (
    <BlurrablePicture
      source={gridThumbnailSource(element.image)}
      cacheKey={tileThumbCacheKey(element.id)}
      // Phones would otherwise decode it again whenever it scrolls back into view.
      cachePolicy="memory-disk"
      transition={0}
      // Tiles exist only near the window, where every picture is wanted.
      loading="eager"
      isBlurred={useContentTreatment(element.id, element) !== 'Show'}
    />
  )
}
