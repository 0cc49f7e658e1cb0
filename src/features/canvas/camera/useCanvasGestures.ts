import {
  GestureStateManager,
  useCompetingGestures,
  useLongPressGesture,
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
  useTapGesture,
} from 'react-native-gesture-handler'
import {
  cancelAnimation,
  type SharedValue,
  useSharedValue,
  withDecay,
  withTiming,
} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import type {Size} from '@/platform/geometry'
import type {WorldPoint} from '../world/layout'
import {worldPointAt} from './camera'
import {ZOOM_OPEN_RETURN} from './motion'
import {beginPinch, canOpen, movePinch, type Pinch} from './pinch'
import {type CameraValues, glideTo, readCamera, setCamera} from './useCamera'

const TAP_MS = 250
const LONG_PRESS_MS = 180
const LONG_PRESS_DISTANCE = 10
/** In screen points per second; what is let go more slowly stands still at once. */
const FLING_SPEED = 300
/** By then the world has all but landed. */
const FLIGHT_MS = 600

type CanvasGestures = {
  camera: CameraValues
  viewport: Size
  /** From 0 to 1, how far a deep pinch has brought the viewer forward. */
  openProgress: SharedValue<number>
  onTap: (point: WorldPoint) => void
  onLongPress: (point: WorldPoint) => void
  /** A pinch has begun that may open what lies under it; null once it is over. */
  onDeepPinch: (point: WorldPoint | null) => void
  onOpen: (point: WorldPoint) => void
}

export function useCanvasGestures({
  camera,
  viewport,
  openProgress,
  onTap,
  onLongPress,
  onDeepPinch,
  onOpen,
}: CanvasGestures) {
  const {camX, camY, scale} = camera
  const hasTwoFingers = useSharedValue(false)
  const pinch = useSharedValue<Pinch | null>(null)
  const landsAt = useSharedValue(0)
  const isCatching = useSharedValue(false)

  /** To phones and browsers, a finger that joins a pinch could as well pan, tap or press. */
  function joinsPinch(handlerTag: number) {
    'worklet'
    if (!hasTwoFingers.get()) return false
    GestureStateManager.fail(handlerTag)
    // Browsers don't tell of a finger that has left and come back elsewhere.
    const current = pinch.get()
    if (current) pinch.set({...current, fingerCount: 0})
    return true
  }

  const pan = usePanGesture({
    maxPointers: 1,
    onBegin({handlerTag}) {
      if (joinsPinch(handlerTag)) return
      // A finger catches the world in its flight, and asks for nothing more.
      isCatching.set(Date.now() < landsAt.get())
      landsAt.set(0)
      cancelAnimation(camX)
      cancelAnimation(camY)
    },
    onUpdate({changeX, changeY}) {
      camX.set(camX.get() - changeX / scale.get())
      camY.set(camY.get() - changeY / scale.get())
    },
    onDeactivate({velocityX, velocityY, canceled}) {
      // A second finger ends the pan, too, and begins a pinch.
      if (canceled) return
      const isFlung = Math.hypot(velocityX, velocityY) > FLING_SPEED
      landsAt.set(isFlung ? Date.now() + FLIGHT_MS : 0)
      camX.set(withDecay({velocity: -velocityX / scale.get()}))
      camY.set(withDecay({velocity: -velocityY / scale.get()}))
    },
  })

  const zoom = usePinchGesture({
    onBegin() {
      hasTwoFingers.set(true)
    },
    onActivate({focalX, focalY, scale: factor, numberOfPointers: count}) {
      const fingers = {count, factor, focal: {x: focalX, y: focalY}}
      const begun = beginPinch(readCamera(camera), fingers, viewport)
      pinch.set(begun)
      if (canOpen(begun)) scheduleOnRN(onDeepPinch, begun.startPoint)
    },
    onUpdate({focalX, focalY, scale: factor, numberOfPointers: count}) {
      const current = pinch.get()
      if (!current) return
      const next = movePinch(current, {count, factor, focal: {x: focalX, y: focalY}}, viewport)
      pinch.set(next)
      setCamera(camera, next.camera)
      openProgress.set(next.openProgress)
    },
    onDeactivate({canceled}) {
      const last = pinch.get()
      if (last?.asksToOpen && !canceled) {
        setCamera(camera, last.lastingCamera)
        openProgress.set(0)
        scheduleOnRN(onDeepPinch, null)
        scheduleOnRN(onOpen, last.startPoint)
      } else if (last && last.openProgress > 0) {
        const {camX: x, camY: y, scale: lastingScale} = last.lastingCamera
        glideTo(camera, {x, y, scale: lastingScale}, ZOOM_OPEN_RETURN)
        openProgress.set(
          withTiming(0, ZOOM_OPEN_RETURN, finished => {
            'worklet'
            if (finished) scheduleOnRN(onDeepPinch, null)
          }),
        )
      } else scheduleOnRN(onDeepPinch, null)
    },
    onFinalize() {
      hasTwoFingers.set(false)
      pinch.set(null)
    },
  })

  const longPress = useLongPressGesture({
    minDuration: LONG_PRESS_MS,
    maxDistance: LONG_PRESS_DISTANCE,
    onBegin({handlerTag}) {
      joinsPinch(handlerTag)
    },
    onActivate({x, y}) {
      if (isCatching.get()) return
      scheduleOnRN(onLongPress, worldPointAt({x, y}, readCamera(camera), viewport))
    },
  })

  const tap = useTapGesture({
    maxDuration: TAP_MS,
    onBegin({handlerTag}) {
      joinsPinch(handlerTag)
    },
    onDeactivate({x, y, canceled}) {
      if (canceled || isCatching.get()) return
      scheduleOnRN(onTap, worldPointAt({x, y}, readCamera(camera), viewport))
    },
  })

  return useCompetingGestures(useSimultaneousGestures(pan, zoom), longPress, tap)
}
