import {type ReactNode, useEffect} from 'react'
import {useWindowDimensions, View} from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import {createStyles} from '@/platform/theme'
import {useOnboardingStore} from '../state/onboardingStore'
import {
  getOnboardingFlowPlan,
  ONBOARDING_TRANSITION_DURATION,
  type OnboardingStep,
} from '../state/steps'
import {useKeyboardLift} from './useKeyboardLift'

type OnboardingContentWrapperProps = {
  step: OnboardingStep
  contentAlignment?: 'center' | 'top'
  title: ReactNode
  children?: ReactNode
}

/** Title and content of a step. Later steps wait at the right, the earlier one at the left. */
export function OnboardingContentWrapper({
  step,
  contentAlignment = 'center',
  title,
  children,
}: OnboardingContentWrapperProps) {
  const styles = useStyles()
  const {width} = useWindowDimensions()
  const side = useOnboardingStore(({onboardingFlow, step: currentStep}) => {
    const {indexOf} = getOnboardingFlowPlan(onboardingFlow)
    return Math.sign(indexOf(step) - indexOf(currentStep))
  })
  const position = useSharedValue(side)
  useEffect(() => {
    const easing = Easing.inOut(Easing.ease)
    position.set(withTiming(side, {duration: ONBOARDING_TRANSITION_DURATION, easing}))
  }, [position, side])

  const lift = useKeyboardLift()
  const slide = useAnimatedStyle(() => ({transform: [{translateX: position.get() * width}]}))
  const aboveKeyboard = useAnimatedStyle(() => ({paddingBottom: lift.get()}))
  const isCentered = contentAlignment === 'center'

  return (
    <Animated.View
      style={[styles.wrapper, slide]}
      aria-hidden={side !== 0}
      importantForAccessibility={side === 0 ? 'auto' : 'no-hide-descendants'}
    >
      <View style={isCentered ? styles.titleAbove : styles.title}>{title}</View>
      <Animated.View style={[styles.filling, aboveKeyboard]}>
        <View style={[styles.content, isCentered && styles.centered]}>{children}</View>
      </Animated.View>
    </Animated.View>
  )
}

const useStyles = createStyles(({size, spacing}) => ({
  wrapper: {flex: 1, width: '100%'},
  filling: {flex: 1, width: '100%'},
  title: {width: '100%'},
  // Out of the flow, so that the content stands in the middle of the whole height.
  titleAbove: {position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, pointerEvents: 'none'},
  content: {flex: 1, width: '100%', paddingBottom: size.xl + spacing.xxxl},
  centered: {justifyContent: 'center'},
}))
