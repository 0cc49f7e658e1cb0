import {
  FlashList,
  type FlashListProps,
  type FlashListRef,
  type ListRenderItemInfo,
  useFlashListContext,
} from '@shopify/flash-list'
import {type Ref, useCallback, useEffect, useImperativeHandle, useRef} from 'react'
import {View, type ViewProps} from 'react-native'
import Animated from 'react-native-reanimated'
import {ScrollHost} from '@/ui/scroll-host'
import {MVCP_DISABLED} from './listTuning'

type AppFlashListProps<Item> = FlashListProps<Item> & {ref?: Ref<FlashListRef<Item>>}

/** For plain lists and grids of squares; tiles of many heights go into `Masonry`. */
export function AppFlashList<Item>({
  ref,
  renderItem,
  getItemType,
  ...listProps
}: AppFlashListProps<Item>) {
  const {data, viewabilityConfigCallbackPairs: listeners} = listProps
  const list = useRef<FlashListRef<Item>>(null)
  useImperativeHandle(ref, () => list.current as FlashListRef<Item>)

  // The list goes by position and would miss new items in places already seen. New listeners have
  // heard of nothing yet.
  useEffect(() => list.current?.recomputeViewableItems(), [data, listeners])

  // After an update that React has broken off, the list asks about items that are not there.
  const renderKnownItem = useCallback(
    (info: ListRenderItemInfo<Item>) =>
      info.item === undefined ? null : (renderItem?.(info) ?? null),
    [renderItem],
  )

  return (
    <FlashList
      CellRendererComponent={Row}
      maintainVisibleContentPosition={MVCP_DISABLED}
      renderScrollComponent={ScrollHost}
      showsVerticalScrollIndicator={false}
      {...listProps}
      renderItem={renderKnownItem}
      getItemType={(item, index, extraData) =>
        item === undefined ? undefined : getItemType?.(item, index, extraData)
      }
      ref={list}
    />
  )
}

/** May tell its size while React is still taking it out, at which the list would throw. */
function Row({index, onLayout, ...viewProps}: ViewProps & {index: number}) {
  const list = useFlashListContext()
  return (
    <View
      {...viewProps}
      onLayout={event => list?.getRef()?.getLayout(index) && onLayout?.(event)}
    />
  )
}

/** Takes scroll handlers for the UI thread too. The wrapping loses the type parameter. */
export const ReanimatedFlashList = Animated.createAnimatedComponent(
  AppFlashList,
) as typeof AppFlashList
