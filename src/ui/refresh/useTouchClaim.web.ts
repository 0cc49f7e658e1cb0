import {type RefObject, useEffect, useEffectEvent} from 'react'
import type {ViewInstance} from 'react-native'

/** Keeps a browser from scrolling, and so from ending the touch, while the claim holds. */
export function useTouchClaim(view: RefObject<ViewInstance | null>, isClaimed: () => boolean) {
  const isClaimedNow = useEffectEvent(isClaimed)

  useEffect(() => {
    // In browsers a view is its element.
    const element = view.current as unknown as HTMLElement
    const listening = new AbortController()
    const {signal} = listening

    let mayPress = false
    element.addEventListener('touchstart', () => (mayPress = true), {signal})
    function keepTouch(event: TouchEvent) {
      if (!isClaimedNow() || !event.cancelable) return
      event.preventDefault()
      if (mayPress) endPress(event)
      mayPress = false
    }
    element.addEventListener('touchmove', keepTouch, {passive: false, signal})

    // A mouse, unlike a finger, would also click what it lets go of.
    let hasClaimedMouse = false
    element.addEventListener('mousedown', () => (hasClaimedMouse = false), {signal})
    function keepMouse(event: MouseEvent) {
      hasClaimedMouse ||= isClaimedNow()
      if (hasClaimedMouse) event.preventDefault()
    }
    element.addEventListener('mousemove', keepMouse, {signal})
    function swallowClick(event: MouseEvent) {
      if (hasClaimedMouse) event.stopPropagation()
    }
    element.addEventListener('click', swallowClick, {capture: true, signal})

    return () => listening.abort()
  }, [view])
}

/** As phones do when a gesture takes the touch: what lies under the finger springs back. */
function endPress({target, changedTouches}: TouchEvent) {
  const touches = {changedTouches: [...changedTouches], bubbles: true}
  target?.dispatchEvent(new TouchEvent('touchcancel', touches))
}
