import type {RefObject} from 'react'
import {GestureStateManager, usePanGesture} from 'react-native-gesture-handler'
import {cancelAnimation, useSharedValue, withDelay, withTiming} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import {isForList} from '../swipe/pageRow'
import type {Playback} from './usePlayback'
import type {VideoHandle} from './Video.types'

const CHANGE = {duration: 200}
const SCRUB_HIDE_MS = 1_000
/** Less than the pages around the video need. */
const DECIDE_DISTANCE = 5

function ratioAt(x: number, width: number) {
  'worklet'
  return Math.min(Math.max(x / width, 0), 1)
}

type Scrub = {playback: Playback; video: RefObject<VideoHandle | null>; width: number}

/** `isOurs` once the finger cannot mean the list any more. */
type Start = {x: number; y: number; progress: number; isOurs: boolean}

/** A finger on the bar takes the video to where it is, at once and with every move. */
export function useScrub({playback, video, width}: Scrub) {
  const {progress, duration, lastTime, isScrubbing} = playback
  const start = useSharedValue<Start | null>(null)
  // How much of each there is, from 0 to 1.
  const shade = useSharedValue(0)
  const thickness = useSharedValue(0)
  const labels = useSharedValue(0)

  const seek = (time: number) => video.current?.seekTo(time)

  function goTo(ratio: number) {
    'worklet'
    const time = ratio * duration.get()
    progress.set(ratio)
    lastTime.set(time)
    scheduleOnRN(seek, time)
  }

  function letGo(hideAfter: number) {
    'worklet'
    if (!start.get()) return
    start.set(null)
    isScrubbing.set(false)
    shade.set(withTiming(0, CHANGE))
    thickness.set(withDelay(hideAfter, withTiming(0, CHANGE)))
    labels.set(withDelay(hideAfter, withTiming(0, CHANGE)))
  }

  const gesture = usePanGesture({
    maxPointers: 1,
    manualActivation: true,
    // @ts-expect-error Only browsers know it.
    touchAction: 'pan-y',

    onTouchesDown({allTouches: [touch]}) {
      if (!touch || start.get() || width <= 0 || duration.get() <= 0) return
      cancelAnimation(progress)
      const {absoluteX: x, absoluteY: y} = touch
      start.set({x, y, progress: progress.get(), isOurs: false})
      isScrubbing.set(true)
      shade.set(withTiming(1, CHANGE))
      thickness.set(withTiming(1, CHANGE))
      labels.set(1)
      goTo(ratioAt(touch.x, width))
    },

    onTouchesMove({handlerTag, allTouches: [touch]}) {
      const from = start.get()
      if (!from || !touch) return
      const movement = {x: touch.absoluteX - from.x, y: touch.absoluteY - from.y}
      if (!from.isOurs && isForList(movement)) return GestureStateManager.fail(handlerTag)
      if (!from.isOurs && Math.abs(movement.x) >= DECIDE_DISTANCE) {
        start.set({...from, isOurs: true})
        GestureStateManager.activate(handlerTag)
      }
      goTo(ratioAt(touch.x, width))
    },

    onTouchesUp() {
      letGo(SCRUB_HIDE_MS)
    },

    onFinalize() {
      const from = start.get()
      if (!from) return
      // The finger went on to scroll, and did not mean the video.
      if (!from.isOurs) goTo(from.progress)
      letGo(from.isOurs ? SCRUB_HIDE_MS : 0)
    },
  })
  return {gesture, shade, thickness, labels}
}
