import {type RefObject, useCallback, useEffect} from 'react'
import {useSharedValue} from 'react-native-reanimated'
import {type ScrollableList, scrollListTo} from '@/platform/scrollListTo'
import {leavesGap} from './headerMotion'
import type {HeaderChrome} from './useCollapsibleHeader'
import {useFeedHeaderScrollHandler} from './useFeedHeaderScrollHandler'

/** Connects a list with the header above it. */
export function useCollapsibleHeaderList(
  headerChrome: HeaderChrome,
  listId: string,
  list: RefObject<ScrollableList | null>,
) {
  const {headerOffset, registerList} = headerChrome
  const scrollY = useSharedValue(0)
  const scrollHandler = useFeedHeaderScrollHandler({...headerChrome, listId, scrollY})

  const align = useCallback(() => {
    const offset = headerOffset.get()
    if (leavesGap(offset, scrollY.get())) scrollListTo(list.current, offset, {animated: false})
  }, [headerOffset, scrollY, list])

  useEffect(() => registerList(listId, align), [registerList, listId, align])

  return {scrollHandler, onContentSizeChange: align}
}
