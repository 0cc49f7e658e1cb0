import {type ReactNode, useRef} from 'react'
import {StyleSheet, View, type ViewInstance} from 'react-native'
import {GestureDetector} from 'react-native-gesture-handler'
import Animated, {
  type ScrollHandlerProcessed,
  type SharedValue,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useComposedEventHandler,
  useSharedValue,
} from 'react-native-reanimated'
import {useTheme} from '@/platform/theme'
import {indicatorLook} from './pull'
import {RefreshLoader} from './RefreshLoader'
import {usePull} from './usePull'
import {useRefreshRequest} from './useRefreshRequest'
import {useTouchClaim} from './useTouchClaim'

const SCROLL_EVENT_THROTTLE_MS = 64

type ListScrolling = {onScroll: ScrollHandlerProcessed; scrollEventThrottle: number}

type CustomRefreshControlProps = {
  isRefreshing: boolean
  onRefresh?: () => unknown
  enabled?: boolean
  /** Forbids new pulls while true, without a new render. */
  disabled?: SharedValue<boolean>
  /** Where to keep the list's offset, for callers that read it too. */
  scrollY?: SharedValue<number>
  /** Hears of the list's scrolling after the control itself. */
  onScroll?: ScrollHandlerProcessed
  indicatorTop?: number
  /** The height of a header that floats over the list. */
  indicatorTopInset?: number
  haptics?: boolean
  /** A list: as a function, it is told what to give to its scroll view. */
  children: ReactNode | ((list: ListScrolling) => ReactNode)
}

/** Lets the user pull a list down to refresh it. */
export function CustomRefreshControl({
  isRefreshing,
  onRefresh,
  enabled = true,
  disabled,
  scrollY,
  onScroll,
  indicatorTop,
  indicatorTopInset = 0,
  haptics = true,
  children,
}: CustomRefreshControlProps) {
  const {spacing} = useTheme()
  const ownScrollY = useSharedValue(0)
  const listOffset = scrollY ?? ownScrollY

  const request = useRefreshRequest(isRefreshing, onRefresh)
  const {gesture, isPulling, pullDistance, isPullIndicatorVisible} = usePull({
    ...request,
    canRefresh: enabled && onRefresh !== undefined,
    disabled,
    scrollY: listOffset,
    haptics,
  })

  const view = useRef<ViewInstance>(null)
  useTouchClaim(view, () => isPulling.get() === true)

  function follow({contentOffset}: {contentOffset: {y: number}}) {
    'worklet'
    listOffset.set(Math.max(contentOffset.y, 0))
  }
  // Android drops the last scroll events of a throttled list, but never tells its end.
  const followList = useAnimatedScrollHandler({
    onScroll: follow,
    onEndDrag: follow,
    onMomentumEnd: follow,
  })
  const composedOnScroll = useComposedEventHandler([followList, onScroll ?? null])

  const indicatorStyle = useAnimatedStyle(() => indicatorLook(pullDistance.get()))
  const contentStyle = useAnimatedStyle(() => ({transform: [{translateY: pullDistance.get()}]}))
  const top = indicatorTop ?? spacing.lg + Math.max(0, indicatorTopInset)

  return (
    <GestureDetector gesture={gesture}>
      <View ref={view} style={styles.filling}>
        <Animated.View style={[styles.indicator, {top}, indicatorStyle]}>
          {isPullIndicatorVisible || isRefreshing ? <RefreshLoader /> : null}
        </Animated.View>
        <Animated.View style={[styles.filling, contentStyle]}>
          {typeof children === 'function'
            ? children({
                onScroll: composedOnScroll,
                scrollEventThrottle: SCROLL_EVENT_THROTTLE_MS,
              })
            : children}
        </Animated.View>
      </View>
    </GestureDetector>
  )
}

const styles = StyleSheet.create({
  filling: {flex: 1},
  indicator: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 20,
    alignItems: 'center',
    pointerEvents: 'none',
  },
})
