import {
  PointerType,
  useExclusiveGestures,
  usePanGesture,
  useTapGesture,
} from 'react-native-gesture-handler'
import {type SharedValue, useSharedValue} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import {swallowClick} from '@/platform/touch-and-keys/swallowClick'
import {cellPosition, dropIndex, type Section, withMoved} from './board'

const LONG_PRESS_MS = 300
/** From here on the list scrolls, which on phones takes no gesture's finger away. */
const SCROLL_DISTANCE = 8

export type PinGesture = {
  itemKey: string
  section: Section
  cellWidth: number
  fixedCount: number
  order: SharedValue<readonly string[]>
  isFixed: boolean
  isFiltering: boolean
  onPress: () => void
  onDragStart: () => void
  onDragEnd: (order: readonly string[]) => void
}

/** A tap, or a long press after which the finger takes the cell along. */
export function usePinGesture({
  itemKey,
  section,
  cellWidth,
  fixedCount,
  order,
  isFixed,
  isFiltering,
  onPress,
  onDragStart,
  onDragEnd,
}: PinGesture) {
  const dragStart = useSharedValue({left: 0, top: 0})
  /** Null while the cell rests. */
  const dragPosition = useSharedValue<{left: number; top: number} | null>(null)

  const isDraggable = section === 'mine' && !isFixed && !isFiltering
  const pan = usePanGesture({
    enabled: isDraggable,
    activateAfterLongPress: LONG_PRESS_MS,
    // Without it, ten points of movement would begin a drag before the time is up.
    activeOffsetX: [-9999, 9999],
    // @ts-expect-error Only browsers know it.
    touchAction: 'pan-y',

    onActivate() {
      const start = cellPosition('mine', order.get().indexOf(itemKey), cellWidth, 0)
      dragStart.set(start)
      dragPosition.set(start)
      scheduleOnRN(onDragStart)
    },

    onUpdate(event) {
      const left = dragStart.get().left + event.translationX
      const top = dragStart.get().top + event.translationY
      dragPosition.set({left, top})

      const current = order.get()
      const index = dropIndex({left, top, cellWidth, fixedCount, myCount: current.length})
      if (current.indexOf(itemKey) !== index) order.set(withMoved(current, itemKey, index))
    },

    onFinalize() {
      if (!dragPosition.get()) return
      dragPosition.set(null)
      scheduleOnRN(onDragEnd, order.get())
    },
  })

  function answerTap(pointerType: PointerType) {
    // The board may close at once, and what lies below it is not meant.
    if (pointerType === PointerType.TOUCH) swallowClick()
    onPress()
  }
  const tap = useTapGesture({
    maxDuration: LONG_PRESS_MS,
    maxDistance: SCROLL_DISTANCE,
    // @ts-expect-error Only browsers know it.
    touchAction: 'pan-y',
    onDeactivate({canceled, pointerType}) {
      if (!canceled) scheduleOnRN(answerTap, pointerType)
    },
  })

  return {gesture: useExclusiveGestures(pan, tap), dragPosition, isDraggable}
}
