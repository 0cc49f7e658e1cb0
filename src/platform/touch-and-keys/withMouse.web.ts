import type {GestureResponderEvent, PointerEvent} from 'react-native'
import type {TouchListeners} from './withMouse'

/** Browsers tell such views nothing of a mouse, whose button is to count as a finger. */
export function withMouse<Listeners extends TouchListeners>(listeners: Listeners): Listeners {
  const {onTouchStart, onTouchEnd, onTouchCancel} = listeners
  const mouseListeners = {
    onPointerDown: asFinger(onTouchStart, {isDown: true}),
    onPointerUp: asFinger(onTouchEnd, {isDown: false}),
    onPointerCancel: asFinger(onTouchCancel, {isDown: false}),
  }
  return {...listeners, ...mouseListeners}
}

function asFinger(listener: TouchListeners['onTouchStart'], {isDown}: {isDown: boolean}) {
  return ({nativeEvent: {pointerType, button, pageX, pageY}}: PointerEvent) => {
    if (pointerType !== 'mouse' || button !== 0) return
    const finger = {pageX, pageY}
    const nativeEvent = {...finger, changedTouches: [finger], touches: isDown ? [finger] : []}
    listener?.({nativeEvent} as unknown as GestureResponderEvent)
  }
}
