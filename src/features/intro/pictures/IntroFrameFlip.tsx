import {useEffect, useEffectEvent, useState} from 'react'
import {StyleSheet, useWindowDimensions} from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import {useIntroContent} from '@/data/repositories/repositories'
import {AppImage} from '@/ui/images'
import {
  INTRO_FLASH_CUT_DURATION_MS,
  INTRO_FLASH_CUT_EXIT_DURATION_MS,
  INTRO_FLASH_CUT_EXIT_SCALE,
  INTRO_FLASH_CUT_LOGO_LEAD_MS,
} from '../timeline/introTimeline'
import {schedule} from '../timeline/schedule'
import {usePageHeight} from '../usePageHeight'
import {freshClip} from './freshClip'

/** A clip that has not shown by then never will. */
const PATIENCE_MS = 2000

type IntroFrameFlipProps = {
  onPlaybackStart?: () => void
  onLogoStart?: () => void
  onComplete?: () => void
}

/** The flash-cut clip. Without it the logo starts at once, since nobody can sign up before. */
export function IntroFrameFlip({onPlaybackStart, onLogoStart, onComplete}: IntroFrameFlipProps) {
  const {flashCut} = useIntroContent()
  const [clip] = useState(() => freshClip(flashCut))
  const box = clipBox(useWindowDimensions().width, usePageHeight())
  const [phase, setPhase] = useState<'loading' | 'playing' | 'failed'>('loading')
  const opacity = useSharedValue(1)
  const scale = useSharedValue(1)

  const leave = useEffectEvent(() => {
    const exit = {duration: INTRO_FLASH_CUT_EXIT_DURATION_MS, easing: Easing.in(Easing.ease)}
    scale.set(withTiming(INTRO_FLASH_CUT_EXIT_SCALE, exit))
    opacity.set(withTiming(0, exit))
  })
  const startLogo = useEffectEvent(() => onLogoStart?.())
  const complete = useEffectEvent(() => onComplete?.())
  const startPlayback = useEffectEvent(() => onPlaybackStart?.())

  useEffect(() => {
    switch (phase) {
      case 'loading':
        return schedule([[PATIENCE_MS, () => setPhase('failed')]])
      case 'playing':
        startPlayback()
        return schedule([
          [INTRO_FLASH_CUT_DURATION_MS - INTRO_FLASH_CUT_EXIT_DURATION_MS, leave],
          [INTRO_FLASH_CUT_DURATION_MS - INTRO_FLASH_CUT_LOGO_LEAD_MS, startLogo],
          [INTRO_FLASH_CUT_DURATION_MS, complete],
        ])
      case 'failed':
        startLogo()
        complete()
    }
  }, [phase])

  const exitStyle = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{scale: scale.get()}],
  }))

  const settle = (outcome: 'playing' | 'failed') =>
    setPhase(now => (now === 'loading' ? outcome : now))

  return (
    <Animated.View style={[styles.layer, exitStyle]}>
      <AppImage
        source={clip}
        autoplay
        contentFit="contain"
        loading="eager"
        onLoad={() => settle('playing')}
        onError={() => settle('failed')}
        style={box}
        testID="intro-clip"
      />
    </Animated.View>
  )
}

const CLIP_ASPECT_RATIO = 600 / 821
const CLIP_MARGINS = 24

export function clipBox(windowWidth: number, pageHeight: number) {
  const width = Math.min(Math.max(0, windowWidth - CLIP_MARGINS), pageHeight * CLIP_ASPECT_RATIO)
  return {width, height: width / CLIP_ASPECT_RATIO}
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
})
