import {useEffect, useRef, useState} from 'react'
import {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated'
import type {BarMode} from './barMode'

const TAB_BAR_SIZE_SPRING_CONFIG = {damping: 30, stiffness: 340, overshootClamping: true}
const BAR_CONTENT_SHOW_DURATION = 275
const BAR_CONTENT_MIN_SCALE = 0.92
const BAR_HIDE_DURATION = 100
const BAR_SHOW_DURATION = 160
const BAR_ENTER_TRANSLATE_Y = 10

/** Where, on the way of the bar's cross-fade, each kind of content is fully shown. */
const BAR_CONTENT_INDEX: Record<BarMode, number> = {
  default: 0,
  message: 2,
  element: 3,
  cluster: 4,
  organize: 5,
  'scroll-to-top': 7,
  'cluster-see-similar': 8,
}

type BarTarget = {mode: BarMode; width: number; height: number; isHidden: boolean}

/** Springs the bar to its new size while one content fades into the next, if anybody can see it. */
export function useBarMotion({mode, width, height, isHidden}: BarTarget) {
  const [transition, setTransition] = useState({from: mode, to: mode})
  if (transition.to !== mode) setTransition({from: transition.to, to: mode})

  const barWidth = useSharedValue(width)
  const barHeight = useSharedValue(height)
  const visibility = useSharedValue(isHidden ? 0 : 1)
  const contentIndex = useSharedValue(BAR_CONTENT_INDEX[mode])

  /** Until the effects below have run, also for the render that brings it back. */
  const wasHidden = useRef(isHidden)

  useEffect(() => {
    const index = BAR_CONTENT_INDEX[mode]
    const duration = BAR_CONTENT_SHOW_DURATION
    contentIndex.set(wasHidden.current ? index : withTiming(index, {duration}))
  }, [contentIndex, mode])

  useEffect(() => {
    const come = (length: number) =>
      wasHidden.current ? length : withSpring(length, TAB_BAR_SIZE_SPRING_CONFIG)
    barWidth.set(come(width))
    barHeight.set(come(height))
  }, [barWidth, barHeight, width, height])

  useEffect(() => {
    wasHidden.current = isHidden
    const duration = isHidden ? BAR_HIDE_DURATION : BAR_SHOW_DURATION
    visibility.set(withTiming(isHidden ? 0 : 1, {duration}))
  }, [visibility, isHidden])

  const frameStyle = useAnimatedStyle(() => ({
    width: barWidth.get(),
    height: barHeight.get(),
    opacity: visibility.get(),
    transform: [{translateY: BAR_ENTER_TRANSLATE_Y * (1 - visibility.get())}],
  }))
  const fadeStyle = useAnimatedStyle(() => ({opacity: visibility.get()}))

  return {transition, contentIndex, frameStyle, fadeStyle}
}

export type BarTransition = {from: BarMode; to: BarMode}

/** How far a layer has come in; the content it replaces goes out by the same measure. */
export function useLayerStyle(
  mode: BarMode,
  {from, to}: BarTransition,
  contentIndex: SharedValue<number>,
) {
  const start = BAR_CONTENT_INDEX[from]
  const end = BAR_CONTENT_INDEX[to]
  const isComing = mode === to

  return useAnimatedStyle(() => {
    const way = start === end ? 1 : (contentIndex.get() - start) / (end - start)
    const arrived = Math.min(1, Math.max(0, way))
    const progress = isComing ? arrived : 1 - arrived
    return {
      opacity: progress,
      transform: [{scale: BAR_CONTENT_MIN_SCALE + (1 - BAR_CONTENT_MIN_SCALE) * progress}],
    }
  })
}
