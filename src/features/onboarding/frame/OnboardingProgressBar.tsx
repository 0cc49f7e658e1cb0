import {useEffect} from 'react'
import {View} from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import {createStyles} from '@/platform/theme'
import {ONBOARDING_PROGRESS_TOTAL} from '../state/steps'

const MOVE_MS = 250

export function OnboardingProgressBar({milestone}: {milestone: number}) {
  const styles = useStyles()
  const now = Math.min(Math.max(milestone, 0), ONBOARDING_PROGRESS_TOTAL)
  const fraction = now / ONBOARDING_PROGRESS_TOTAL
  const filled = useSharedValue(fraction)

  useEffect(() => {
    const easing = Easing.inOut(Easing.ease)
    filled.set(withTiming(fraction, {duration: MOVE_MS, easing}))
  }, [filled, fraction])

  const fill = useAnimatedStyle(() => ({width: `${filled.get() * 100}%`}))

  return (
    <View
      testID="onboarding-progress"
      accessible
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={ONBOARDING_PROGRESS_TOTAL}
      aria-valuenow={now}
      style={styles.track}
    >
      <Animated.View style={[styles.fill, fill]} />
    </View>
  )
}

const useStyles = createStyles(({colors, progressBar}) => ({
  track: {
    ...progressBar,
    borderRadius: progressBar.height / 2,
    overflow: 'hidden',
    backgroundColor: colors.surfaceBorder,
  },
  fill: {
    height: '100%',
    borderRadius: progressBar.height / 2,
    backgroundColor: colors.primary,
  },
}))
