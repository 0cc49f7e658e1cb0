import {TrueSheetOverlay} from '@lodev09/react-native-true-sheet'
import {type ReactNode, useEffect, useLayoutEffect, useRef, useState} from 'react'
import {Pressable, StyleSheet, Text, useWindowDimensions, View} from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {createStyles} from '@/platform/theme'
import {ToastIcon} from './ToastIcon'
import {type ToastMessage, useToastStore} from './toastStore'
import {enterToastWindow, useToastWindows} from './toastWindows'

const entering = {duration: 170, easing: Easing.bezier(0.22, 1, 0.36, 1)}
const leaving = {duration: 140, easing: Easing.bezier(0.4, 0, 1, 1)}

/** Shows the toasts of all screens; mounted once, at the root. */
export function AppToast() {
  const isCovered = useToastWindows(({windows}) => windows.length > 0)
  return <Toast isHere={!isCovered} Layer={LayerAboveSheets} />
}

/** For a window of its own, which covers the root with all its layers. */
export function WindowToast() {
  const [self] = useState({})
  const isOnTop = useToastWindows(({windows}) => windows.at(-1) === self)
  useLayoutEffect(() => enterToastWindow(self), [self])
  return <Toast isHere={isOnTop} Layer={LayerInWindow} />
}

type Layer = (props: {children: ReactNode}) => ReactNode

const LayerAboveSheets: Layer = ({children}) => (
  <TrueSheetOverlay style={layers.aboveSheets}>{children}</TrueSheetOverlay>
)

const LayerInWindow: Layer = ({children}) => <View style={layers.inWindow}>{children}</View>

const layers = StyleSheet.create({
  aboveSheets: {zIndex: 99999},
  inWindow: {...StyleSheet.absoluteFill, pointerEvents: 'box-none'},
})

function Toast({isHere, Layer}: {isHere: boolean; Layer: Layer}) {
  const toast = useToastStore(state => state.toast)
  const isVisible = useToastStore(state => state.isVisible)
  const {top} = useSafeAreaInsets()
  const {width} = useWindowDimensions()
  const styles = useStyles()

  const progress = useSharedValue(isVisible ? 1 : 0)
  const toastId = toast?.id
  useEffect(() => {
    progress.set(isVisible ? withTiming(1, entering) : withTiming(0, leaving))
  }, [isVisible, toastId, progress])

  const dropIn = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{translateY: -12 * (1 - progress.get())}, {scale: 0.985 + 0.015 * progress.get()}],
  }))

  if (!toast || !isHere) return null

  return (
    <Layer>
      <Animated.View
        style={[styles.place, {top: top + TOP_GAP, maxWidth: width - 2 * SIDE_GAP}, dropIn]}
      >
        <ToastPill toast={toast} />
      </Animated.View>
    </Layer>
  )
}

function ToastPill({toast}: {toast: ToastMessage}) {
  const {id, text, variant, onPress} = toast
  const styles = useStyles()
  const hideToast = useToastStore(state => state.hideToast)
  const pressedId = useRef<number>(undefined)

  const {fontScale} = useWindowDimensions()

  const pill = (
    <View role="alert" accessibilityLiveRegion="polite" style={styles.pill}>
      <ToastIcon variant={variant} />
      <Text // Longer ones only repeat somebody's words.
        numberOfLines={Math.ceil(4 * fontScale) - 1}
        style={styles.text}
      >
        {text}
      </Text>
    </View>
  )
  if (!onPress) return pill

  function press() {
    // It still takes a quick second tap while it fades.
    if (pressedId.current === id) return
    pressedId.current = id
    hideToast()
    onPress?.()
  }
  return (
    <Pressable role="button" accessibilityLabel={text} onPress={press}>
      {pill}
    </Pressable>
  )
}

const TOP_GAP = 16
const SIDE_GAP = 16

const useStyles = createStyles(({borderRadius, colors, shadows, spacing, typography}) => ({
  place: {position: 'absolute', alignSelf: 'center'},
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.md,
    // A pill around one line, a card around more.
    borderRadius: borderRadius.xl,
    borderWidth: 0.5,
    borderColor: colors.surfaceBorder,
    backgroundColor: colors.background,
    boxShadow: shadows.default,
  },
  text: {...typography.regularPlus, flexShrink: 1, color: colors.primary},
}))
