import {type ReactNode, useEffect, useState} from 'react'
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import {outOfReach} from '@/platform/accessibility'
import {useLargeText} from '@/ui/layout'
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
  /** Large text scrolls above the footer, which floats over the end of the screen. */
  footerHeight?: number
  children?: ReactNode
}

/** Title and content of a step. Later steps wait at the right, the earlier one at the left. */
export function OnboardingContentWrapper({
  step,
  contentAlignment = 'center',
  title,
  footerHeight = 0,
  children,
}: OnboardingContentWrapperProps) {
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
  const isLarge = useLargeText()
  const [titleHeight, setTitleHeight] = useState(0)

  return (
    <Animated.View {...outOfReach(side !== 0)} style={[styles.filling, slide]}>
      <Animated.View style={[styles.filling, aboveKeyboard]}>
        {/* Large text, a keyboard and a small phone leave too little room for everything. */}
        <ScrollView
          style={isLarge && {marginBottom: footerHeight}}
          keyboardShouldPersistTaps="always"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.content, !isLarge && styles.aboveButton]}
        >
          <View
            onLayout={({nativeEvent}) => setTitleHeight(nativeEvent.layout.height)}
            style={isCentered ? styles.titleAbove : styles.title}
          >
            {title}
          </View>
          {/* The content stands in the middle of the whole height, but never under the title. */}
          {isCentered && <View style={[styles.space, {minHeight: titleHeight}]} />}
          {children}
          {isCentered && <View style={styles.space} />}
        </ScrollView>
      </Animated.View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  filling: {flex: 1, width: '100%'},
  title: {width: '100%'},
  titleAbove: {position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, pointerEvents: 'none'},
  content: {flexGrow: 1, width: '100%'},
  aboveButton: {paddingBottom: 88},
  space: {flex: 1},
})
