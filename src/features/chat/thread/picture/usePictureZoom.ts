import {useEffect} from 'react'
import {
  useCompetingGestures,
  useExclusiveGestures,
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
  useTapGesture,
} from 'react-native-gesture-handler'
import {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import {useSteadyCallback} from '@/platform/useSteadyCallback'

const MAX_SCALE = 4
/** So far two fingers may squeeze the picture before it springs back. */
const MIN_SCALE = 0.8
const DOUBLE_TAP_SCALE = 2.5
const SNAP_MS = 200
/** A finger that goes further does not tap. */
const TAP_DISTANCE = 10

const AT_REST = {scale: 1, x: 0, y: 0}

/** Two fingers zoom, one moves what is zoomed, two taps do both ways, and one tap leaves. */
export function usePictureZoom(uri: string | null, onClose: () => void) {
  const close = useSteadyCallback(onClose)
  const scale = useSharedValue(1)
  const x = useSharedValue(0)
  const y = useSharedValue(0)
  /** Zoomed in, and not on the way back. */
  const isLoose = useSharedValue(false)
  /** Where the next gesture takes hold. */
  const held = useSharedValue(AT_REST)

  useEffect(() => {
    isLoose.set(false)
    held.set(AT_REST)
    scale.set(1)
    x.set(0)
    y.set(0)
  }, [uri, isLoose, held, scale, x, y])

  function snapBack() {
    'worklet'
    isLoose.set(false)
    held.set(AT_REST)
    scale.set(withTiming(1, {duration: SNAP_MS}))
    x.set(withTiming(0, {duration: SNAP_MS}))
    y.set(withTiming(0, {duration: SNAP_MS}))
  }

  const pinch = usePinchGesture({
    onUpdate(event) {
      const wanted = held.get().scale * event.scale
      scale.set(Math.min(Math.max(wanted, MIN_SCALE), MAX_SCALE))
      isLoose.set(scale.get() > 1)
    },
    onDeactivate() {
      if (isLoose.get()) held.set({...held.get(), scale: scale.get()})
      else snapBack()
    },
  })

  const pan = usePanGesture({
    averageTouches: true,
    onUpdate({translationX, translationY}) {
      // What the fingers did before the picture was loose must not move it afterwards.
      if (!isLoose.get()) held.set({...held.get(), x: -translationX, y: -translationY})
      else {
        x.set(held.get().x + translationX)
        y.set(held.get().y + translationY)
      }
    },
    onDeactivate() {
      const offset = isLoose.get() ? {x: x.get(), y: y.get()} : {x: 0, y: 0}
      held.set({...held.get(), ...offset})
    },
  })

  const doubleTap = useTapGesture({
    numberOfTaps: 2,
    maxDistance: TAP_DISTANCE,
    onDeactivate(event) {
      if (event.canceled) return
      if (isLoose.get()) return snapBack()
      isLoose.set(true)
      held.set({...held.get(), scale: DOUBLE_TAP_SCALE})
      scale.set(withTiming(DOUBLE_TAP_SCALE, {duration: SNAP_MS}))
    },
  })

  const tap = useTapGesture({
    maxDistance: TAP_DISTANCE,
    onDeactivate(event) {
      if (!event.canceled && !isLoose.get()) scheduleOnRN(close)
    },
  })

  const pictureStyle = useAnimatedStyle(() => ({
    transform: [{translateX: x.get()}, {translateY: y.get()}, {scale: scale.get()}],
  }))
  // A quick pinch would count as a tap as well.
  const gesture = useCompetingGestures(
    useSimultaneousGestures(pinch, pan),
    useExclusiveGestures(doubleTap, tap),
  )
  return {gesture, pictureStyle}
}
