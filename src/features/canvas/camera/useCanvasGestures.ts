import {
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
import {canOpen, pinch, type Pinch, type PinchStart, worldPointAt} from './camera'
import {ZOOM_OPEN_RETURN} from './motion'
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
  const pinchStart = useSharedValue<PinchStart | null>(null)
  const lastPinch = useSharedValue<Pinch | null>(null)
  const landsAt = useSharedValue(0)
  const isCatching = useSharedValue(false)

  const pan = usePanGesture({
    maxPointers: 1,
    onBegin() {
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
    onActivate({focalX, focalY}) {
      const start = {camera: readCamera(camera), focal: {x: focalX, y: focalY}}
      pinchStart.set(start)
      lastPinch.set(null)
      if (canOpen(start.camera.scale)) {
        scheduleOnRN(onDeepPinch, worldPointAt(start.focal, start.camera, viewport))
      }
    },
    onUpdate({scale: factor, focalX, focalY, numberOfPointers}) {
      const start = pinchStart.get()
      // On phones a pinch lasts until both fingers have left, and the focal point would leap to the other.
      if (!start || numberOfPointers < 2) return
      const next = pinch(start, factor, {x: focalX, y: focalY}, viewport)
      lastPinch.set(next)
      setCamera(camera, next.camera)
      openProgress.set(next.openProgress)
    },
    onDeactivate({canceled}) {
      const start = pinchStart.get()
      const last = lastPinch.get()
      if (start && last?.asksToOpen && !canceled) {
        setCamera(camera, last.lastingCamera)
        openProgress.set(0)
        scheduleOnRN(onDeepPinch, null)
        scheduleOnRN(onOpen, worldPointAt(start.focal, start.camera, viewport))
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
  })

  const longPress = useLongPressGesture({
    minDuration: LONG_PRESS_MS,
    maxDistance: LONG_PRESS_DISTANCE,
    onActivate({x, y}) {
      if (isCatching.get()) return
      scheduleOnRN(onLongPress, worldPointAt({x, y}, readCamera(camera), viewport))
    },
  })

  const tap = useTapGesture({
    maxDuration: TAP_MS,
    onDeactivate({x, y, canceled}) {
      if (canceled || isCatching.get()) return
      scheduleOnRN(onTap, worldPointAt({x, y}, readCamera(camera), viewport))
    },
  })

  return useCompetingGestures(useSimultaneousGestures(pan, zoom), longPress, tap)
}
