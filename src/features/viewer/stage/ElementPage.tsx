import {useEffect, useRef, useState} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {useSharedValue} from 'react-native-reanimated'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {ElementDetails} from '@/data/repositories/records/elements'
import {pushGlobalSearch} from '@/features/search'
import {useTheme} from '@/platform/theme'
import {getBarReservedSpace, HEADER_CONTENT_HEIGHT} from '@/ui/layout'
import {ElementDescription} from '../caption/ElementDescription'
import {ElementMetaRow} from '../caption/ElementMetaRow'
import type {InnerMediaCarouselHandle} from '../carousel/InnerMediaCarousel'
import {MediaPageIndicator} from '../carousel/MediaPageIndicator'
import {activeElementId} from '../zoom/zoomState'
import {TapNavigationOptOut} from './CarouselTapNavigationContext'
import {ElementMedia} from './ElementMedia'
import {getElementViewerHeight, getMaxMediaHeight, getSnappedContainFittedSize} from './mediaLayout'

export type ElementPagePresses = {
  /** Should stay the same function. */
  onConnectionsPress: () => void
}

type ElementPageProps = ElementPagePresses & {element: ElementDetails; isActive: boolean}

/** One page of the viewer. */
export function ElementPage({element, isActive, onConnectionsPress}: ElementPageProps) {
  const {id, images, mediaIndex = 0, connections, caption, text} = element
  const carousel = useRef<InnerMediaCarouselHandle>(null)
  const progress = useSharedValue(0)
  const [page, setPage] = useState(mediaIndex)
  const hasPages = images.length > 1
  const size = useMediaSize(element)

  useEffect(() => {
    if (isActive) activeElementId.set(hasPages ? `${id}:${page}` : id)
  }, [isActive, id, hasPages, page])

  return (
    <View style={styles.page}>
      {!text && (
        <ElementMetaRow connections={connections} onConnectionsPress={onConnectionsPress} />
      )}
      <ElementMedia
        carouselRef={carousel}
        element={element}
        size={size}
        progress={progress}
        onPageChange={setPage}
      />
      {hasPages ? (
        <MediaPageIndicator
          pageKeys={images.map((_, index) => `page-${index}`)}
          progress={progress}
          enabled={isActive}
          page={page}
          onPageChange={setPage}
          onRequestPage={index => carousel.current?.goToPage(index, 'fast')}
        />
      ) : null}
      {!text && (
        <View style={[styles.caption, hasPages && styles.belowDots]}>
          <TapNavigationOptOut>
            <ElementDescription text={caption} onTagPress={searchTag} />
          </TapNavigationOptOut>
        </View>
      )}
    </View>
  )
}

function searchTag(tag: string) {
  const searchTerm = tag.trim()
  if (searchTerm) pushGlobalSearch({searchTerm, resultTab: 'elements'})
}

/** As large as the header, the floating bar and the texts around the media allow. */
function useMediaSize({aspectRatio, images}: ElementDetails) {
  const {spacing} = useTheme()
  const {width, height} = useWindowDimensions()
  const {top, bottom} = useSafeAreaInsets()
  const maxHeight = getMaxMediaHeight({
    viewerHeight: getElementViewerHeight(height, top, HEADER_CONTENT_HEIGHT),
    bottomOverlayClearance: getBarReservedSpace(bottom) + spacing.md,
    topInset: spacing.sm,
    hasPageIndicator: images.length > 1,
    fallbackMaxHeight: (width * 4) / 3,
  })
  return getSnappedContainFittedSize(width, maxHeight, aspectRatio, spacing.md)
}

const styles = StyleSheet.create({
  // The floating bar lies over the lower end.
  page: {flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: '20%'},
  // As high as a folded caption from the start, so that the picture stays in place when it comes.
  caption: {alignSelf: 'stretch', minHeight: 64, paddingTop: 16, paddingHorizontal: 16},
  belowDots: {paddingTop: 10},
})
