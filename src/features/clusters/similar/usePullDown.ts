import {GestureStateManager, usePanGesture} from 'react-native-gesture-handler'
import {type SharedValue, useSharedValue, withTiming} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import {useSteadyCallback} from '@/platform/useSteadyCallback'
import {isPullDown, sendsBack} from './pullDown'
import {SIMILAR_PAGE_TRANSITION_MS} from './useSimilarPage'

type PullDownOptions = {
  /** 1 while the page covers the one below, 0 once it is gone. */
  progress: SharedValue<number>
  /** How far the page travels between the two. */
  pageDistance: number
  scrollY: SharedValue<number>
  onReturn: () => void
}

/** Lets a finger pull the page down from the top of its list. */
export function usePullDown({progress, pageDistance, scrollY, onReturn}: PullDownOptions) {
  const touchStart = useSharedValue({x: 0, y: 0})
  /** Undefined until it is clear whether the touch pulls or scrolls. */
  const isPulling = useSharedValue<boolean | undefined>(undefined)
  const tellReturn = useSteadyCallback(onReturn)

  const gesture = usePanGesture({
    manualActivation: true,
    maxPointers: 1,
    // @ts-expect-error Only browsers know it.
    touchAction: 'auto',

    onTouchesDown(event) {
      const touch = event.changedTouches[0]
      touchStart.set({x: touch?.x ?? 0, y: touch?.y ?? 0})
      isPulling.set(undefined)
    },

    onTouchesMove(event) {
      const touch = event.changedTouches[0]
      if (!touch || isPulling.get() !== undefined) return
      const start = touchStart.get()
      const way = {x: touch.x - start.x, y: touch.y - start.y}
      const decision = isPullDown(way, scrollY.get() <= 1)
      isPulling.set(decision)
      if (decision === true) GestureStateManager.activate(event.handlerTag)
      if (decision === false) GestureStateManager.fail(event.handlerTag)
    },

    onUpdate({translationY}) {
      progress.set(Math.min(Math.max(1 - translationY / pageDistance, 0), 1))
    },

    onDeactivate({translationY, velocityY}) {
      const isGoing = sendsBack(translationY, velocityY)
      progress.set(withTiming(isGoing ? 0 : 1, {duration: SIMILAR_PAGE_TRANSITION_MS}))
      if (isGoing) scheduleOnRN(tellReturn)
    },

    onFinalize() {
      isPulling.set(undefined)
    },
  })
  return {gesture, isPulling}
}
