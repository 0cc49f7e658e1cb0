import {type Ref, use, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import type {SharedValue} from 'react-native-reanimated'
import type {ElementDetails} from '@/data/repositories/records/elements'
import type {Size} from '@/platform/geometry'
import {PicturesHeldContext, tileThumbnailPlaceholder} from '@/ui/images'
import {InnerMediaCarousel, type InnerMediaCarouselHandle} from '../carousel/InnerMediaCarousel'
import {mediaCacheKey} from '../paging/prefetchSources'
import {ElementVideo} from '../video/ElementVideo'
import {ElementMediaZoomWrapper} from '../zoom/ElementMediaZoomWrapper'
import {ReadElement} from './ReadElement'
import {ViewerPicture} from './ViewerPicture'

type ElementMediaProps = {
  carouselRef: Ref<InnerMediaCarouselHandle>
  element: ElementDetails
  size: Size
  isActive: boolean
  /** Nothing of it can be made out, nor enlarged or played. */
  isCovered: boolean
  progress: SharedValue<number>
}

/** The pictures of an element, ready for two fingers, or its video. */
export function ElementMedia({
  carouselRef,
  element,
  size,
  isActive,
  isCovered,
  progress,
}: ElementMediaProps) {
  const {id, images, mediaIndex = 0, isVideo, video} = element
  const {t} = useTranslation()
  const {width} = useWindowDimensions()
  const [isVideoReady, setVideoReady] = useState(false)
  // Phones can play only a few videos, counting those that pause.
  const isVideoHeld = use(PicturesHeldContext)
  const hasVideo = video !== undefined && images.length === 1 && !isCovered && isVideoHeld
  if (isVideoReady && !hasVideo) setVideoReady(false)

  function renderPicture(page: number) {
    const image = images[page]
    if (!image) return null
    const hasThumbnail = page === mediaIndex && !isCovered
    return (
      <ElementMediaZoomWrapper
        elementId={images.length > 1 ? `${id}:${page}` : id}
        enabled={!isCovered}
      >
        <ViewerPicture
          source={image}
          cacheKey={mediaCacheKey(element, page)}
          thumbnail={hasThumbnail ? tileThumbnailPlaceholder(id, image) : null}
          isCovered={isCovered}
          style={size}
        />
      </ElementMediaZoomWrapper>
    )
  }

  const name = isVideo ? 'element.video' : 'chat.photo'
  return (
    <ReadElement
      isActive={isActive}
      role={hasVideo ? 'group' : 'img'}
      accessibilityLabel={t(images.length > 1 ? 'cluster.photos' : name)}
      style={{width, height: size.height}}
    >
      {images.length > 1 ? (
        <InnerMediaCarousel
          ref={carouselRef}
          pageCount={images.length}
          width={width}
          progress={progress}
          initialIndex={mediaIndex}
          renderPage={renderPicture}
        />
      ) : (
        // It stands in for a video until that has a picture of its own.
        <View style={[styles.picture, hasVideo && isVideoReady && styles.replaced]}>
          {renderPicture(0)}
        </View>
      )}
      {hasVideo && (
        <View style={styles.video}>
          <ElementVideo
            source={video.source}
            size={size}
            isActive={isActive}
            onReady={() => setVideoReady(true)}
          />
        </View>
      )}
    </ReadElement>
  )
}

const styles = StyleSheet.create({
  picture: {flex: 1},
  replaced: {opacity: 0},
  video: {...StyleSheet.absoluteFill, alignItems: 'center'},
})
