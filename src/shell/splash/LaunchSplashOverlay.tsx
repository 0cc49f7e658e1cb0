import {Image} from 'expo-image'
import {useEffect, useEffectEvent, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import {assetNumber} from '@/platform/pictures/assetNumber'
import {useReducedMotion} from '@/platform/reducedMotion'
import {createStyles, useTheme} from '@/platform/theme'
import {ThemeLottieView} from '@/ui/vector-animation'
import launchSymbol from '../../../assets/brand/launch-symbol.json'
import {hideNativeSplash} from './nativeSplash'
import {LAUNCH_SYMBOL_SPEED} from './symbolTimeline'
import {useLaunchHaptics} from './useLaunchHaptics'
import {useSymbolPlayback} from './useSymbolPlayback'

const NATIVE_SPLASH_HIDE_DELAY_MS = 500
const LAUNCH_SYMBOL_FADE_MS = 250
const LAUNCH_EXIT_MS = 400
const LAUNCH_EXIT_SCALE = 0.85
const LAUNCH_REDUCED_MOTION_PROGRESS = 0.4

const wordmark = assetNumber(require('../../../assets/images/share/wordmark-tavik.png'))

type LaunchSplashOverlayProps = {
  /** May turn true at any time, also before the overlay could leave. */
  appReady: boolean
  onFinish: () => void
}

/** Covers the app until it is ready, then shrinks and fades away. */
export function LaunchSplashOverlay({appReady, onFinish}: LaunchSplashOverlayProps) {
  const styles = useStyles()
  const theme = useTheme()
  const reducedMotion = useReducedMotion()
  const [isLeaving, setLeaving] = useState(false)
  const playback = useSymbolPlayback(launchSymbol, !reducedMotion && !isLeaving)
  // Once it has begun to leave there is no way back.
  if (!isLeaving && appReady && (playback.mayLeave || reducedMotion)) setLeaving(true)
  useLaunchHaptics(launchSymbol, playback.isLoaded && !reducedMotion && !isLeaving)

  const overlayOpacity = useSharedValue(1)
  const symbolOpacity = useSharedValue(1)
  const artworkScale = useSharedValue(1)

  useEffect(() => {
    const timer = setTimeout(hideNativeSplash, NATIVE_SPLASH_HIDE_DELAY_MS)
    return () => clearTimeout(timer)
  }, [])

  const leave = useEffectEvent(() => {
    hideNativeSplash()
    playback.pause()
    if (reducedMotion) return onFinish()

    symbolOpacity.set(withTiming(0, {duration: LAUNCH_SYMBOL_FADE_MS}))
    artworkScale.set(withTiming(LAUNCH_EXIT_SCALE, {duration: LAUNCH_EXIT_MS}))
    const fade = {duration: LAUNCH_EXIT_MS, easing: Easing.out(Easing.ease)}
    overlayOpacity.set(
      withTiming(0, fade, isFinished => {
        if (isFinished) scheduleOnRN(onFinish)
      }),
    )
  })
  useEffect(() => {
    if (isLeaving) leave()
  }, [isLeaving])

  const overlayFade = useAnimatedStyle(() => ({opacity: overlayOpacity.get()}))
  const symbolFade = useAnimatedStyle(() => ({
    opacity: symbolOpacity.get(),
    transform: [{scale: artworkScale.get()}],
  }))
  const shrink = useAnimatedStyle(() => ({transform: [{scale: artworkScale.get()}]}))

  return (
    <Animated.View style={[styles.overlay, overlayFade]} accessibilityViewIsModal>
      <Animated.View style={[styles.symbol, symbolFade]}>
        <ThemeLottieView
          {...playback.viewProps}
          document={launchSymbol}
          speed={LAUNCH_SYMBOL_SPEED}
          progress={reducedMotion ? LAUNCH_REDUCED_MOTION_PROGRESS : undefined}
          style={StyleSheet.absoluteFill}
          testID="launch-symbol"
        />
      </Animated.View>
      <View style={styles.wordmarkRow}>
        <Animated.View style={[styles.wordmark, shrink]}>
          <Image
            source={wordmark}
            tintColor={theme.colors.primary}
            contentFit="contain"
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
      </View>
    </Animated.View>
  )
}

const useStyles = createStyles(theme => ({
  overlay: {
    position: 'absolute',
    inset: 0,
    zIndex: 1000,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.background,
  },
  symbol: {width: 80, height: 88, pointerEvents: 'none'},
  wordmarkRow: {
    position: 'absolute',
    bottom: 45.5,
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  wordmark: {width: 108, height: 27},
}))
