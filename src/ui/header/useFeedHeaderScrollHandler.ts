import {
  cancelAnimation,
  type ScrollEvent,
  type SharedValue,
  useAnimatedScrollHandler,
  withSpring,
} from 'react-native-reanimated'
import {followScroll, getHomeHeaderSnapTarget, restTarget} from './headerMotion'

export const HEADER_SPRING = {duration: 275, dampingRatio: 1} as const

const HOME_HEADER_FLING_PROJECTION_MS = 180

type HeaderScrollValues = {
  listId: string
  /** This list's own offset. */
  scrollY: SharedValue<number>
  activeListId: SharedValue<string>
  /** Empty while no list is dragged. */
  dragListId: SharedValue<string>
  headerHeight: SharedValue<number>
  headerOffset: SharedValue<number>
  lastScrollTimestamp: SharedValue<number>
}

/** Follows a list's scrolling; only the active list moves the header. */
export function useFeedHeaderScrollHandler({
  listId,
  scrollY,
  activeListId,
  dragListId,
  headerHeight,
  headerOffset,
  lastScrollTimestamp,
}: HeaderScrollValues) {
  return useAnimatedScrollHandler({
    onBeginDrag(event) {
      scrollY.set(Math.max(event.contentOffset.y, 0))
      if (activeListId.get() !== listId) return

      cancelAnimation(headerOffset)
      lastScrollTimestamp.set(timeOf(event))
      dragListId.set(listId)
    },

    onScroll(event) {
      const previousScrollY = scrollY.get()
      const newScrollY = Math.max(event.contentOffset.y, 0)
      scrollY.set(newScrollY)
      if (activeListId.get() !== listId || headerHeight.get() <= 0) return

      const timestamp = timeOf(event)
      const current = headerOffset.get()
      const next = followScroll({
        headerHeight: headerHeight.get(),
        headerOffset: current,
        isDragged: dragListId.get() === listId,
        previousScrollY,
        scrollY: newScrollY,
        elapsedMs: timestamp - lastScrollTimestamp.get(),
      })
      // Writing ends a running spring, so an unmoved header is left to it.
      if (next !== current || current > newScrollY) headerOffset.set(next)
      lastScrollTimestamp.set(timestamp)
    },

    onEndDrag(event) {
      const offsetY = Math.max(event.contentOffset.y, 0)
      scrollY.set(offsetY)
      if (dragListId.get() === listId) dragListId.set('')
      if (activeListId.get() !== listId) return

      // The event tells the finger's speed, which is against the content's.
      const velocityY = -(event.velocity?.y ?? 0)
      const target = getHomeHeaderSnapTarget({
        headerHeight: headerHeight.get(),
        headerOffset: headerOffset.get(),
        projectedScrollY: Math.max(0, offsetY + velocityY * HOME_HEADER_FLING_PROJECTION_MS),
        velocityY,
      })
      headerOffset.set(withSpring(target, HEADER_SPRING))
    },

    onMomentumEnd(event) {
      const offsetY = Math.max(event.contentOffset.y, 0)
      scrollY.set(offsetY)
      if (activeListId.get() !== listId) return

      const target = restTarget({
        headerHeight: headerHeight.get(),
        headerOffset: headerOffset.get(),
        scrollY: offsetY,
      })
      if (target !== undefined) headerOffset.set(withSpring(target, HEADER_SPRING))
    },
  })
}

/** In ms; the types do not know that events tell their time. */
function timeOf(event: ScrollEvent): number {
  'worklet'
  return (event as {timestamp?: number}).timestamp ?? 0
}
