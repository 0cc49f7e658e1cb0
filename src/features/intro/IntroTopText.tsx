import {useEffect, useState} from 'react'
import {useTranslation} from 'react-i18next'
import type {LayoutChangeEvent, TextStyle} from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {createStyles, useTheme} from '@/platform/theme'
import {useLargeText} from '@/ui/layout'
import {schedule} from './timeline/schedule'
import {usePageHeight} from './usePageHeight'

const ENTRY_MS = 1200
const ENTRY_SLIDE = 20
const SWITCH_MS = 180
const TOP_SHARE = 0.06
const BALANCED_IN_BROWSERS = {textWrap: 'balance'} as TextStyle
/** One for each step. */
const TITLE_KEYS = [
  'onboarding.introTitle1',
  'onboarding.introTitle2',
  'onboarding.introTitle3',
  'onboarding.introTitle4',
] as const

type IntroTopTextProps = {
  activeStep: number
  useSlideWhiteTheme: boolean
  onLayout: (event: LayoutChangeEvent) => void
}

/** The title of the page, which fades over to the next one. */
export function IntroTopText({activeStep, useSlideWhiteTheme, onLayout}: IntroTopTextProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const isLarge = useLargeText()
  const {colors, colorPalette} = useTheme()
  const paddingTop = useSafeAreaInsets().top + usePageHeight() * TOP_SHARE
  const [displayedStep, setDisplayedStep] = useState(activeStep)
  const entry = useSharedValue(0)
  const titleOpacity = useSharedValue(1)

  useEffect(() => {
    entry.set(withTiming(1, {duration: ENTRY_MS, easing: Easing.out(Easing.cubic)}))
  }, [entry])

  useEffect(() => {
    if (activeStep === displayedStep) return
    titleOpacity.set(withTiming(0, {duration: SWITCH_MS, easing: Easing.out(Easing.quad)}))
    return schedule([
      [
        SWITCH_MS,
        () => {
          setDisplayedStep(activeStep)
          titleOpacity.set(withTiming(1, {duration: SWITCH_MS, easing: Easing.in(Easing.quad)}))
        },
      ],
    ])
  }, [activeStep, displayedStep, titleOpacity])

  const slideIn = useAnimatedStyle(() => ({
    opacity: entry.get(),
    transform: [{translateY: (entry.get() - 1) * ENTRY_SLIDE}],
  }))
  const fade = useAnimatedStyle(() => ({opacity: titleOpacity.get()}))

  return (
    <Animated.View style={[styles.block, {paddingTop}, slideIn]} onLayout={onLayout}>
      <Animated.View style={[styles.title, fade]}>
        <Animated.Text
          role="heading"
          accessibilityLiveRegion="polite"
          numberOfLines={isLarge ? 3 : 2}
          adjustsFontSizeToFit
          maxFontSizeMultiplier={1.5}
          textBreakStrategy="balanced"
          style={[
            styles.text,
            BALANCED_IN_BROWSERS,
            {color: useSlideWhiteTheme ? colorPalette.white : colors.primary},
          ]}
        >
          {t(TITLE_KEYS[displayedStep]!)}
        </Animated.Text>
      </Animated.View>
    </Animated.View>
  )
}

const useStyles = createStyles(({spacing, typography}) => ({
  block: {zIndex: 1, paddingHorizontal: spacing.xxxl, pointerEvents: 'none'},
  // Wider than the padding allows, so that the longest Chinese title fits on small phones.
  title: {minHeight: 40, marginHorizontal: -4, justifyContent: 'center'},
  text: {
    ...typography.body.xl,
    lineHeight: 20,
    // Room for the tails of letters, which such a line cuts off.
    paddingBottom: 2,
    marginBottom: -2,
    textAlign: 'center',
  },
}))
