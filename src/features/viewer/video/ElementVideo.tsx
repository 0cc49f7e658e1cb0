import {use, useRef, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {Pressable, StyleSheet, useWindowDimensions, View} from 'react-native'
import {GestureDetector} from 'react-native-gesture-handler'
import type {ImageSource} from '@/data/repositories/records/images'
import type {Size} from '@/platform/geometry'
import {withMouse} from '@/platform/touch-and-keys/withMouse'
import {useSheetStore} from '@/ui/sheets'
import {CarouselTapNavigationContext} from '../stage/CarouselTapNavigationContext'
import {isTapNavigationZone} from '../stage/tapNavigation'
import {useElementViewerVideoStore} from './elementVideoStore'
import {usePlayback} from './usePlayback'
import {useVideoTouches} from './useVideoTouches'
import {Video} from './Video'
import type {VideoHandle} from './Video.types'
import {useVideoFeedback, VideoActionFeedback} from './VideoActionFeedback'
import {TRACK_HIT_AREA, VideoScrubberBar} from './VideoScrubberBar'

type ElementVideoProps = {
  source: ImageSource
  size: Size
  /** The page is the one in view. */
  isActive: boolean
  /** The first frame is there. */
  onReady: () => void
}

/** A loop that fingers can hold, silence and wind. */
export function ElementVideo({source, size, isActive, onReady}: ElementVideoProps) {
  const {t} = useTranslation()
  const {width: windowWidth} = useWindowDimensions()
  const navigation = use(CarouselTapNavigationContext)
  const video = useRef<VideoHandle>(null)
  const {playback, onLoad, onProgress} = usePlayback()
  const feedback = useVideoFeedback()
  const muted = useElementViewerVideoStore(state => state.muted)

  const hasSheetAbove = useSheetStore(({openSheetCount}) => openSheetCount > 0)
  const shouldPlay = isActive && !hasSheetAbove
  const [isHeld, setHeld] = useState(false)

  function toggleSound() {
    // Only a video that plays knows whether it has any.
    if (!isActive || !video.current?.hasSound()) return feedback.show('no-audio')
    useElementViewerVideoStore.getState().setMuted(!muted)
    feedback.show(muted ? 'unmuted' : 'muted')
  }

  const touches = useVideoTouches({
    onTap({x, y}) {
      const ratio = x / windowWidth
      const isAboveScrubber = y < size.height - TRACK_HIT_AREA
      if (navigation && isAboveScrubber && isTapNavigationZone(ratio))
        navigation.navigateByTapRatio(ratio)
      else toggleSound()
    },
    onHold() {
      if (!shouldPlay) return
      setHeld(true)
      feedback.show('paused')
    },
    onLetGo() {
      setHeld(false)
      // The page may have been left meanwhile.
      if (isHeld && shouldPlay) feedback.show('resumed')
    },
  })

  return (
    <View {...withMouse({onTouchStart: navigation?.claimTap})} style={[styles.frame, size]}>
      <GestureDetector gesture={touches}>
        <View collapsable={false} style={StyleSheet.absoluteFill}>
          <Video
            ref={video}
            source={typeof source === 'number' ? source : source.uri}
            isPlaying={shouldPlay && !isHeld}
            isMuted={!isActive || muted}
            onLoad={onLoad}
            onProgress={onProgress}
            onReady={onReady}
            style={StyleSheet.absoluteFill}
          />
        </View>
      </GestureDetector>
      {/* For screen readers and keys; fingers pass through it. */}
      <Pressable
        role="switch"
        accessibilityLabel={t('element.videoSound')}
        aria-checked={!muted}
        onPress={toggleSound}
        style={styles.sound}
      />
      <VideoActionFeedback kind={feedback.kind} scale={feedback.scale} />
      <VideoScrubberBar playback={playback} video={video} width={size.width} />
    </View>
  )
}

const styles = StyleSheet.create({
  frame: {overflow: 'hidden', borderRadius: 20},
  sound: {...StyleSheet.absoluteFill, borderRadius: 20, pointerEvents: 'none'},
})
