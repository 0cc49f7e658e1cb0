import {useEffect, useMemo, useRef, useState} from 'react'
import {withTiming} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import {readAloud} from '@/platform/device'
import {playHapticAlways} from '@/platform/touch-and-keys/haptics'
import {useSteadyCallback} from '@/platform/useSteadyCallback'
import {
  continueIn,
  type Drag,
  follow,
  pickUp,
  type Place,
  type PlacesOf,
  type Point,
  withMoved,
} from './drag'
import {useHand} from './hand'
import {type ArrangedList, useCarrying} from './useCarrying'
import {PUT_DOWN, useHoldGesture} from './useHoldGesture'

/** What the finger holds, or has just put down. */
type Carried<Item> = {
  item: Item
  /** Where in the window it was picked up. */
  from: Place
  /** Its position in the list, while it is held. */
  index?: number
}

type Arranging<Item> = {
  items: readonly Item[]
  placesOf: PlacesOf<Item>
  list: ArrangedList
  /** How long a finger rests before it picks something up. */
  holdMs: number
  /** How long the others rest between two moves. */
  pauseMs: number
  /** The items have to come back in this order at once. */
  onReorder: (items: readonly Item[], moved: Item) => void
}

/** Lets a finger arrange the items of a list, which make room for the one that it holds. */
export function useArranging<Item extends {id: string}>({
  items,
  placesOf,
  list,
  holdMs,
  pauseMs,
  onReorder,
}: Arranging<Item>) {
  const hand = useHand()
  const [carried, setCarried] = useState<Carried<Item>>()
  const held = useRef<{drag: Drag<Item>; from: Place}>(undefined)

  useEffect(() => {
    const drag = held.current && continueIn(held.current.drag, items, placesOf)
    held.current = held.current && drag && {...held.current, drag}
  }, [items, placesOf])

  function inWindow(place: Place): Place {
    const shift = list.start - list.scrollOffset.get()
    if (list.axis === 'x') return {...place, left: place.left + shift}
    return {...place, top: place.top + shift}
  }

  function takeUnder(finger: Point) {
    const drag = pickUp(items, placesOf, finger)
    if (!drag) return
    const from = inWindow(drag.place)
    held.current = {drag, from}
    setCarried({item: drag.item, from, index: drag.index})
    playHapticAlways('light')
  }

  function carryTo(finger: Point, pause: number) {
    if (!held.current) return
    const {drag} = held.current
    const newDrag = follow(drag, finger, {now: performance.now(), pauseMs: pause})
    if (newDrag === drag) return
    held.current.drag = newDrag
    setCarried(shown => shown && {...shown, index: newDrag.index})
    playHapticAlways('selection')
  }

  function putDown(finger: Point) {
    carryTo(finger, 0)
    // Nothing lay there, or it has left the list since.
    if (!held.current) return setCarried(undefined)
    const {drag, from} = held.current
    held.current = undefined

    const order = withMoved(items, drag.item.id, drag.index)
    const place = inWindow(placesOf(order)[drag.index] ?? from)
    const way = {x: place.left - from.left, y: place.top - from.top}
    hand.travel.set(
      withTiming(way, PUT_DOWN, isThere => {
        if (isThere) scheduleOnRN(setCarried, undefined)
      }),
    )
    setCarried({item: drag.item, from})
    if (order !== items) onReorder(order, drag.item)
  }

  /** As keys and screen readers do it. */
  function move(id: string, by: 1 | -1) {
    const index = items.findIndex(item => item.id === id)
    const item = items[index]
    if (!item || !items[index + by]) return
    onReorder(withMoved(items, id, index + by), item)
    readAloud(`${index + by + 1} / ${items.length}`)
  }

  const gesture = useHoldGesture(hand, {
    axis: list.axis,
    scrollOffset: list.scrollOffset,
    holdMs,
    onPickUp: useSteadyCallback(takeUnder),
    onLetGo: useSteadyCallback(putDown),
  })
  useCarrying(list, hand, {
    isActive: carried?.index !== undefined,
    onCarry: useSteadyCallback((finger: Point) => carryTo(finger, pauseMs)),
  })

  const carriedId = carried?.item.id
  const index = carried?.index
  const order = useMemo(
    () => (carriedId && index !== undefined ? withMoved(items, carriedId, index) : items),
    [items, carriedId, index],
  )
  return {order, carried, hand, gesture, move}
}
