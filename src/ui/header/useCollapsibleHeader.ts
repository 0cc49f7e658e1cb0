import {useEffect, useState} from 'react'
import {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated'
import {contentOpacity} from './headerMotion'
import {HEADER_SPRING} from './useFeedHeaderScrollHandler'

/** What a header shares with the lists beneath it. */
export type HeaderChrome = {
  /** How far the header is pushed up: 0 is fully shown. */
  headerOffset: SharedValue<number>
  headerHeight: SharedValue<number>
  activeListId: SharedValue<string>
  dragListId: SharedValue<string>
  lastScrollTimestamp: SharedValue<number>
  /** Returns the function that takes the list out again. */
  registerList: (listId: string, align: () => void) => () => void
}

export function headerListId(key: string): string {
  return `list:${key}`
}

/** A header that hides while the active one of its lists scrolls on, and returns on the way back. */
export function useCollapsibleHeader(height: number, initialListId: string) {
  const headerOffset = useSharedValue(0)
  const headerHeight = useSharedValue(height)
  const activeListId = useSharedValue(initialListId)
  const dragListId = useSharedValue('')
  const lastScrollTimestamp = useSharedValue(0)
  const [lists] = useState(() => new Map<string, () => void>())

  const [headerChrome] = useState<HeaderChrome>(() => ({
    headerOffset,
    headerHeight,
    activeListId,
    dragListId,
    lastScrollTimestamp,
    registerList(listId, align) {
      lists.set(listId, align)
      return () => {
        // A newer list may have taken the name over.
        if (lists.get(listId) === align) lists.delete(listId)
      }
    },
  }))

  useEffect(() => headerHeight.set(height), [height, headerHeight])

  const [controls] = useState(() => ({
    /** The list that moves the header from now on. */
    activateList(listId: string) {
      if (activeListId.get() === listId) return
      activeListId.set(listId)
      dragListId.set('')
      lists.get(listId)?.()
    },

    /** Scrolls the list up to its header if there is a gap between them. */
    alignList(listId: string) {
      lists.get(listId)?.()
    },

    alignInactiveLists() {
      for (const [listId, align] of lists) if (listId !== activeListId.get()) align()
    },

    revealHeader() {
      headerOffset.set(withSpring(0, HEADER_SPRING))
    },
  }))

  const rootStyle = useAnimatedStyle(() => ({transform: [{translateY: -headerOffset.get()}]}))
  const contentStyle = useAnimatedStyle(() => ({
    opacity: contentOpacity(headerOffset.get(), headerHeight.get()),
  }))

  return {headerChrome, ...controls, rootStyle, contentStyle}
}
