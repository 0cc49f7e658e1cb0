import {LinearGradient} from 'expo-linear-gradient'
import {memo, type RefObject, useState} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {GestureDetector} from 'react-native-gesture-handler'
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import {createStyles} from '@/platform/theme'
import {formatTime} from './formatTime'
import type {Playback} from './usePlayback'
import {useScrub} from './useScrub'
import type {VideoHandle} from './Video.types'

/** Taps down here never lead to another element. */
export const TRACK_HIT_AREA = 119
const TRACK_HEIGHT = 2
const TRACK_HEIGHT_EXPANDED = 4

type VideoScrubberBarProps = {
  playback: Playback
  video: RefObject<VideoHandle | null>
  width: number
}

/** The line along a video's lower edge. A gesture that is drawn anew loses its finger, hence memo. */
export const VideoScrubberBar = memo(function VideoScrubberBar(props: VideoScrubberBarProps) {
  const {playback, width} = props
  const {progress, duration} = playback
  const styles = useStyles()
  const {gesture, shade, thickness, labels} = useScrub(props)
  const time = useDerivedValue(() => progress.get() * duration.get())

  const shadeStyle = useAnimatedStyle(() => ({opacity: shade.get()}))
  const labelStyle = useAnimatedStyle(() => ({
    opacity: labels.get(),
    transform: [{translateY: 2 * (1 - labels.get())}],
  }))
  // Its middle lies on the edge, which cuts off the lower half.
  const trackStyle = useAnimatedStyle(() => {
    const height = TRACK_HEIGHT + (TRACK_HEIGHT_EXPANDED - TRACK_HEIGHT) * thickness.get()
    return {height, bottom: -height / 2}
  })
  const fillStyle = useAnimatedStyle(() => ({width: progress.get() * width}))

  return (
    <View style={styles.band}>
      <Animated.View style={[styles.shade, shadeStyle]}>
        <LinearGradient colors={SHADE} style={StyleSheet.absoluteFill} />
      </Animated.View>
      <Animated.View aria-hidden style={[styles.labels, labelStyle]}>
        <TimeLabel time={time} />
        <TimeLabel time={duration} />
      </Animated.View>
      <GestureDetector gesture={gesture}>
        <View collapsable={false} testID="video-scrubber" style={styles.touchArea}>
          <Animated.View style={[styles.track, trackStyle]}>
            <Animated.View style={[styles.fill, fillStyle]} />
          </Animated.View>
        </View>
      </GestureDetector>
    </View>
  )
})

function TimeLabel({time}: {time: SharedValue<number>}) {
  const styles = useStyles()
  const [text, setText] = useState('0:00')
  useAnimatedReaction(
    () => formatTime(time.get()),
    (current, before) => {
      if (current !== before) scheduleOnRN(setText, current)
    },
  )
  return <Text style={styles.time}>{text}</Text>
}

const SHADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.25)'] as const

const useStyles = createStyles(({colorPalette, typography}) => ({
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: TRACK_HIT_AREA,
    pointerEvents: 'box-none',
  },
  shade: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
  labels: {
    position: 'absolute',
    left: 12,
    right: 12,
    bottom: 8,
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'none',
  },
  time: {...typography.caption, color: colorPalette.white},
  touchArea: {position: 'absolute', left: 0, right: 0, bottom: 0, height: TRACK_HIT_AREA / 2},
  track: {position: 'absolute', left: 0, right: 0, backgroundColor: 'rgba(255, 255, 255, 0.3)'},
  fill: {height: '100%', backgroundColor: colorPalette.white},
}))
