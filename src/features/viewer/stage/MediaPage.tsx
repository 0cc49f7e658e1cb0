import {useEffect, useRef} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import Animated, {useAnimatedStyle, useSharedValue} from 'react-native-reanimated'
import type {ElementDetails} from '@/data/repositories/records/elements'
import {useSteadyCallback} from '@/platform/useSteadyCallback'
import {pushGlobalSearch} from '@/ui/opening'
import {ElementDescription} from '../caption/ElementDescription'
import {ElementMetaRow} from '../caption/ElementMetaRow'
import type {InnerMediaCarouselHandle} from '../carousel/InnerMediaCarousel'
import {PAGE_DOTS_HEIGHT} from '../carousel/MediaPageIndicator'
import {FadesBelowHeader} from '../header/FadesBelowHeader'
import {AfterPicture} from '../PictureFirst'
import {activeElementId} from '../zoom/zoomState'
import {TapNavigationOptOut} from './CarouselTapNavigationContext'
import {ElementMedia} from './ElementMedia'
import {PictureDots} from './PictureDots'
import {SwipeUpHint} from './SwipeUpHint'
import {useMediaSize} from './useMediaSize'

export type PagePresses = {
  /** Should stay the same function. */
  onConnectionsPress: () => void
}

type MediaPageProps = PagePresses & {
  element: ElementDetails
  isActive: boolean
  /** The user has not asked to see such content. */
  isCovered: boolean
}

/** Pictures or a video, between the people who saved them and what they show. */
export function MediaPage({element, isActive, isCovered, onConnectionsPress}: MediaPageProps) {
  const {id, images, mediaIndex = 0, connections, caption} = element
  const carousel = useRef<InnerMediaCarouselHandle>(null)
  const progress = useSharedValue(mediaIndex)
  const hasPages = images.length > 1
  const size = useMediaSize(element)
  const bob = useSharedValue(0)

  useEffect(() => {
    if (isActive && !hasPages) activeElementId.set(id)
  }, [isActive, id, hasPages])

  const searchTag = useSteadyCallback((tag: string) => {
    const searchTerm = tag.trim()
    if (isActive && searchTerm) pushGlobalSearch({searchTerm, resultTab: 'elements'})
  })

  const bobStyle = useAnimatedStyle(() => ({
    transform: bob.get() === 0 ? [] : [{translateY: bob.get()}],
  }))

  return (
    <Animated.View style={[styles.filling, bobStyle]}>
      {/* A long caption may need more than the page once it is unfolded. */}
      <ScrollView
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
      >
        <ElementMetaRow connections={connections} onConnectionsPress={onConnectionsPress} />
        <View>
          <ElementMedia
            carouselRef={carousel}
            element={element}
            size={size}
            isActive={isActive}
            isCovered={isCovered}
            progress={progress}
          />
          {isActive && !isCovered && <SwipeUpHint size={size} contentBob={bob} />}
        </View>
        <FadesBelowHeader>
          {hasPages && (
            <View style={styles.dots}>
              <AfterPicture>
                <PictureDots
                  element={element}
                  isActive={isActive}
                  isCovered={isCovered}
                  progress={progress}
                  carousel={carousel}
                />
              </AfterPicture>
            </View>
          )}
          <View style={[styles.caption, hasPages && styles.belowDots]}>
            <TapNavigationOptOut>
              <AfterPicture>
                <ElementDescription text={caption} onTagPress={searchTag} />
              </AfterPicture>
            </TapNavigationOptOut>
          </View>
        </FadesBelowHeader>
      </ScrollView>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  filling: {flex: 1},
  // The floating bar lies over the lower end.
  page: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: '20%'},
  // As high from the start as what comes later, so that the picture stays in place.
  dots: {height: PAGE_DOTS_HEIGHT},
  caption: {alignSelf: 'stretch', minHeight: 64, paddingTop: 16, paddingHorizontal: 16},
  belowDots: {paddingTop: 10},
})
