import {type RefObject, useEffect, useState} from 'react'
import Animated, {type SharedValue, useAnimatedStyle, withTiming} from 'react-native-reanimated'
import type {ElementDetails} from '@/data/repositories/records/elements'
import type {InnerMediaCarouselHandle} from '../carousel/InnerMediaCarousel'
import {MediaPageIndicator} from '../carousel/MediaPageIndicator'
import {activeElementId, shouldTeleport, zoomGestureActive} from '../zoom/zoomState'

type PictureDotsProps = {
  element: ElementDetails
  isActive: boolean
  isCovered: boolean
  /** Where the carousel is, in pages. */
  progress: SharedValue<number>
  carousel: RefObject<InnerMediaCarouselHandle | null>
}

/** Follows an element's several pictures, so that nothing else is drawn again while they move. */
export function PictureDots({
  element: {id, images, mediaIndex = 0},
  isActive,
  isCovered,
  progress,
  carousel,
}: PictureDotsProps) {
  const [page, setPage] = useState(mediaIndex)

  useEffect(() => {
    if (isActive) activeElementId.set(`${id}:${page}`)
  }, [isActive, id, page])

  const fadeStyle = useAnimatedStyle(() => {
    const isZooming = zoomGestureActive.get() || shouldTeleport.get()
    return {opacity: withTiming(isZooming ? 0 : 1, {duration: 150})}
  })

  return (
    <Animated.View style={fadeStyle}>
      <MediaPageIndicator
        pageKeys={images.map((_, index) => `page-${index}`)}
        progress={progress}
        enabled={isActive && !isCovered}
        page={page}
        onPageChange={setPage}
        onRequestPage={index => carousel.current?.goToPage(index, 'fast')}
      />
    </Animated.View>
  )
}
