import {type RefObject, useEffect} from 'react'
import type {ViewInstance} from 'react-native'

/** Safari tells of a finger's trembling, too. Kept from it, it would not scroll for the whole touch. */
const TREMBLING = 5

/**
 * For what only gestures move. Chromium takes a quick swipe there for a fling of its own, though
 * nothing scrolls, and for up to a second it ignores the next tap, wherever that is.
 */
export function useOwnSwipes(view: RefObject<ViewInstance | null>, ways: 'all' | 'sideways') {
  useEffect(() => {
    // In browsers a view is its element.
    const element = view.current as unknown as HTMLElement
    const listening = new AbortController()
    const {signal} = listening

    let from: Touch | undefined
    let isOurs: boolean | undefined
    function begin({touches}: TouchEvent) {
      from = touches[0]
      isOurs = ways === 'all' || undefined
    }
    function keep(event: TouchEvent) {
      const [touch] = event.touches
      if (!from || !touch) return
      const x = Math.abs(touch.clientX - from.clientX)
      const y = Math.abs(touch.clientY - from.clientY)
      // The browser, too, decides at the first real movement whether it scrolls.
      if (x + y > TREMBLING) isOurs ??= x > y
      if (isOurs && event.cancelable) event.preventDefault()
    }
    element.addEventListener('touchstart', begin, {passive: true, signal})
    element.addEventListener('touchmove', keep, {passive: false, signal})
    return () => listening.abort()
  }, [view, ways])
}
