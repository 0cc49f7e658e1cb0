import {type RefObject, useEffect, useEffectEvent} from 'react'
import type {ViewInstance} from 'react-native'

/** Keeps a browser from scrolling, and so from ending the touch, while the claim holds. */
export function useTouchClaim(view: RefObject<ViewInstance | null>, isClaimed: () => boolean) {
  const keep = useEffectEvent((event: TouchEvent) => {
    if (isClaimed() && event.cancelable) event.preventDefault()
  })

  useEffect(() => {
    // In browsers a view is its element.
    const element = view.current as unknown as HTMLElement
    const listening = new AbortController()
    element.addEventListener('touchmove', event => keep(event), {
      passive: false,
      signal: listening.signal,
    })
    return () => listening.abort()
  }, [view])
}
