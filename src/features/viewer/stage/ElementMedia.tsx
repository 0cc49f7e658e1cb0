import type {Ref} from 'react'
import {useWindowDimensions, View} from 'react-native'
import type {SharedValue} from 'react-native-reanimated'
import type {ElementDetails} from '@/data/repositories/records/elements'
import type {Size} from '@/platform/geometry'
import {tileThumbnailPlaceholder} from '@/ui/images'
import {InnerMediaCarousel, type InnerMediaCarouselHandle} from '../carousel/InnerMediaCarousel'
import {viewerImageCacheKey} from '../paging/prefetchSources'
import {ElementMediaZoomWrapper} from '../zoom/ElementMediaZoomWrapper'
import {ViewerPicture} from './ViewerPicture'

type ElementMediaProps = {
  carouselRef: Ref<InnerMediaCarouselHandle>
  element: ElementDetails
  size: Size
  progress: SharedValue<number>
  onPageChange: (page: number) => void
}

/** The pictures of an element, ready for two fingers. */
export function ElementMedia({
  carouselRef,
  element,
  size,
  progress,
  onPageChange,
}: ElementMediaProps) {
  const {id, images, mediaElementIds, mediaIndex = 0} = element
  const {width} = useWindowDimensions()

  function renderPicture(page: number) {
    const image = images[page]
    const mediaId = mediaElementIds?.[page]
    if (!image) return null
    return (
      <ElementMediaZoomWrapper elementId={images.length > 1 ? `${id}:${page}` : id}>
        <ViewerPicture
          source={image}
          cacheKey={mediaId ? viewerImageCacheKey(mediaId) : viewerImageCacheKey(id, page)}
          thumbnail={page === mediaIndex ? tileThumbnailPlaceholder(id, image) : null}
          style={size}
        />
      </ElementMediaZoomWrapper>
    )
  }

  return (
    <View style={{width, height: size.height}}>
      {images.length > 1 ? (
        <InnerMediaCarousel
          ref={carouselRef}
          pageCount={images.length}
          width={width}
          progress={progress}
          initialIndex={mediaIndex}
          onIndexChange={onPageChange}
          renderPage={renderPicture}
        />
      ) : (
        renderPicture(0)
      )}
    </View>
  )
}
