import {useEffectEvent, useLayoutEffect, useRef, useState} from 'react'
import type {LayoutChangeEvent} from 'react-native'
import {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import type {Rect} from '@/platform/geometry'
import {createReadiness, type Signal} from './readiness'

const OPENING_MS = 450
const CLOSING_MS = 400
const CHROME_FADE = 150
const FLIGHT_CURVE = Easing.bezier(0.2, 0, 0, 1)

type SharedHeroTransitionOptions = {
  /** In the window. */
  sourceRect: Rect
  /** Within the view that holds the page. */
  targetRect: Rect
  /** From now on the flying box stands for the source, which has to hide. */
  onStart: () => void
}

export type SharedHeroTransitionHandle = ReturnType<typeof useSharedHeroTransition>

/** The flight of a card to the page that opens out of it, and home again. */
export function useSharedHeroTransition({
  sourceRect,
  targetRect,
  onStart,
}: SharedHeroTransitionOptions) {
  /** From 0 at the source to 1 at the target. */
  const progress = useSharedValue(0)
  const fromRect = useSharedValue(sourceRect)
  const {x, y, width} = targetRect
  const targetHeight = useSharedValue(targetRect.height)
  /** How far the target has been scrolled out when the box leaves it. */
  const scrolledOut = useSharedValue(0)
  const toRect = useDerivedValue(() => ({
    x,
    y: y - scrolledOut.get(),
    width,
    height: targetHeight.get(),
  }))
  /** Only then is the box drawn: before, the source shows, and after it the target. */
  const isFlying = useSharedValue(false)
  const pageOpacity = useSharedValue(0)
  const targetDecor = useSharedValue(0)
  const targetVisible = useSharedValue(0)
  const chrome = useSharedValue(0)

  const [settled, setSettled] = useState(false)
  const hasLeft = useRef(false)
  const closingRef = useRef(false)

  function settle() {
    if (!closingRef.current) setSettled(true)
  }

  const open = useEffectEvent(() => {
    if (closingRef.current) return
    hasLeft.current = true
    onStart()
    isFlying.set(true)
    fade(pageOpacity, 1, {lasts: 0.4 * OPENING_MS})
    fade(targetDecor, 1, {after: 0.5 * OPENING_MS, lasts: 0.5 * OPENING_MS})
    progress.set(
      withTiming(1, {duration: OPENING_MS, easing: FLIGHT_CURVE}, finished => {
        'worklet'
        // Called back on its way, it never lands.
        if (!finished) return
        targetVisible.set(1)
        isFlying.set(false)
        chrome.set(withTiming(1, {duration: CHROME_FADE}))
        scheduleOnRN(settle)
      }),
    )
  })

  const readiness = useRef<ReturnType<typeof createReadiness>>(null)
  // Before the first layout is reported.
  useLayoutEffect(() => {
    const {report, cancel} = createReadiness(() => requestAnimationFrame(() => open()))
    readiness.current = {report, cancel}
    return () => {
      // A page that is gone lifts no card.
      closingRef.current = true
      cancel()
    }
  }, [])

  return {
    progress,
    fromRect,
    toRect,
    isFlying,
    pageOpacity,
    targetDecor,
    settled,
    targetStyle: useAnimatedStyle(() => ({opacity: targetVisible.get()})),
    chromeStyle: useAnimatedStyle(() => ({opacity: chrome.get()})),

    /** With the layout comes the place of the page's view in the window. */
    ready(signal: Signal, origin = {x: 0, y: 0}) {
      if (signal === 'layout') {
        const {x: left, y: top} = sourceRect
        fromRect.set({...sourceRect, x: left - origin.x, y: top - origin.y})
      }
      readiness.current?.report(signal)
    },

    /** The target may be higher than expected, and may grow while the box is on its way. */
    measureTarget({nativeEvent: {layout}}: LayoutChangeEvent) {
      targetHeight.set(isFlying.get() ? withTiming(layout.height) : layout.height)
    },

    /** Flies home from where the target shows, or from wherever the box is on its way there. */
    close(onClosed: () => void, scrolled: number) {
      const isAway = hasLeft.current && !closingRef.current
      closingRef.current = true
      readiness.current?.cancel()
      if (!isAway) {
        onClosed()
        return
      }

      if (!isFlying.get()) scrolledOut.set(scrolled)
      isFlying.set(true)
      targetVisible.set(0)
      chrome.set(withTiming(0, {duration: 0.7 * CHROME_FADE}))
      fade(targetDecor, 0, {lasts: 0.3 * CLOSING_MS})
      fade(pageOpacity, 0, {after: 0.1 * CLOSING_MS, lasts: 0.5 * CLOSING_MS})
      progress.set(
        withTiming(0, {duration: CLOSING_MS, easing: FLIGHT_CURVE}, finished => {
          'worklet'
          if (finished) scheduleOnRN(onClosed)
        }),
      )
    },
  }
}

function fade(
  value: SharedValue<number>,
  to: number,
  {after = 0, lasts}: {after?: number; lasts: number},
) {
  value.set(withDelay(after, withTiming(to, {duration: lasts, easing: Easing.linear})))
}
