import {useState} from 'react'
import {GestureStateManager, usePanGesture} from 'react-native-gesture-handler'
import {
  type SharedValue,
  useAnimatedReaction,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import {playHaptic} from '@/platform/touch-and-keys/haptics'
import {isPull, pulledBy, REFRESH_HOLD_DISTANCE, REFRESH_TRIGGER_DISTANCE} from './pull'
import type {useRefreshRequest} from './useRefreshRequest'

const holdMotion = {duration: 120}
const releaseMotion = {duration: 180}

type PullOptions = ReturnType<typeof useRefreshRequest> & {
  canRefresh: boolean
  disabled?: SharedValue<boolean>
  scrollY: SharedValue<number>
  haptics: boolean
}

/** Lets a finger pull the content down from the start of its list. */
export function usePull({
  canRefresh,
  disabled,
  scrollY,
  haptics,
  isRefreshingSv,
  isRefreshPendingSv,
  requestRefresh,
}: PullOptions) {
  const pullDistance = useSharedValue(0)
  const touchStart = useSharedValue({x: 0, y: 0})
  /** Undefined until it is clear whether the touch pulls or scrolls. */
  const isPulling = useSharedValue<boolean | undefined>(undefined)
  const hasTriggeredRefreshHaptic = useSharedValue(false)

  function isBusy() {
    'worklet'
    return isRefreshingSv.get() || isRefreshPendingSv.get()
  }

  function moveTo(distance: number, motion: {duration: number}) {
    'worklet'
    pullDistance.set(withTiming(distance, motion))
  }

  const gesture = usePanGesture({
    enabled: canRefresh,
    manualActivation: true,
    maxPointers: 1,
    // Lets browsers swipe the pager around the list.
    // @ts-expect-error Only browsers know it.
    touchAction: 'auto',

    onTouchesDown(event) {
      const touch = event.changedTouches[0]
      touchStart.set({x: touch?.x ?? 0, y: touch?.y ?? 0})
      isPulling.set(undefined)
      hasTriggeredRefreshHaptic.set(false)
    },

    onTouchesMove(event) {
      const touch = event.changedTouches[0]
      if (!touch || isPulling.get() !== undefined) return

      const start = touchStart.get()
      const mayPull = !disabled?.get() && scrollY.get() <= 0.5 && !isBusy()
      const decision = isPull({x: touch.x - start.x, y: touch.y - start.y}, mayPull)
      isPulling.set(decision)
      if (decision === true) GestureStateManager.activate(event.handlerTag)
      if (decision === false) GestureStateManager.fail(event.handlerTag)
    },

    onUpdate(event) {
      if (isBusy()) {
        pullDistance.set(REFRESH_HOLD_DISTANCE)
        return
      }
      const distance = pulledBy(event.y - touchStart.get().y)
      if (haptics && distance >= REFRESH_TRIGGER_DISTANCE && !hasTriggeredRefreshHaptic.get()) {
        hasTriggeredRefreshHaptic.set(true)
        scheduleOnRN(playHaptic, 'light')
      }
      pullDistance.set(distance)
    },

    onDeactivate() {
      if (isBusy() || pullDistance.get() < REFRESH_TRIGGER_DISTANCE) {
        moveTo(0, releaseMotion)
        return
      }
      isRefreshPendingSv.set(true)
      moveTo(REFRESH_HOLD_DISTANCE, holdMotion)
      scheduleOnRN(requestRefresh)
    },

    onFinalize() {
      isPulling.set(undefined)
      hasTriggeredRefreshHaptic.set(false)
      if (!isBusy()) moveTo(0, releaseMotion)
    },
  })

  // A refresh that no finger asked for brings the indicator in as well.
  useAnimatedReaction(isBusy, (busy, wasBusy) => {
    if (busy === wasBusy) return
    if (busy && pullDistance.get() < REFRESH_HOLD_DISTANCE)
      moveTo(REFRESH_HOLD_DISTANCE, holdMotion)
    if (!busy && pullDistance.get() > 0) moveTo(0, releaseMotion)
  })

  const [isPullIndicatorVisible, setPullIndicatorVisible] = useState(false)
  useAnimatedReaction(
    () => pullDistance.get() > 0 || isRefreshPendingSv.get(),
    (isVisible, wasVisible) => {
      if (isVisible !== wasVisible) scheduleOnRN(setPullIndicatorVisible, isVisible)
    },
  )

  return {gesture, isPulling, pullDistance, isPullIndicatorVisible}
}
