import {type ReactNode, useState} from 'react'
import {StyleSheet} from 'react-native'
import Animated, {FadeIn} from 'react-native-reanimated'
import {SafeAreaView} from '@/ui/chrome'
import {useOnboardingStore} from '../state/onboardingStore'
import {ONBOARDING_ELEMENT_FADE_DURATION, type OnboardingStep} from '../state/steps'
import {OnboardingContentWrapper} from './OnboardingContentWrapper'
import {OnboardingFooter, type OnboardingFooterProps} from './OnboardingFooter'
import {OnboardingStepHeader, type OnboardingStepHeaderProps} from './OnboardingStepHeader'

type StepScreenProps = {
  step: OnboardingStep
  title: ReactNode
  /** What the header offers besides the way back. */
  header?: Omit<OnboardingStepHeaderProps, 'visible'>
  footer?: Omit<OnboardingFooterProps, 'isCurrent' | 'onHeight'>
  contentAlignment?: 'center' | 'top'
  /** For the first layer, which has no content to slide after. */
  fadesIn?: boolean
  children: ReactNode
}

/** One layer of the frame: the ground lies beneath all of them. */
export function StepScreen({
  step,
  title,
  header,
  footer,
  contentAlignment,
  fadesIn = false,
  children,
}: StepScreenProps) {
  const [footerHeight, setFooterHeight] = useState(0)
  const isHeaderVisible = useOnboardingStore(form => form.chromeStep === step)
  const isFooterCurrent = useOnboardingStore(form => form.footerStep === step)
  // Without a footer to take its place it does not vanish, but fades.
  const hasFooter = useOnboardingStore(form => isFooterCurrent || form.footerStep === 'gender')

  return (
    <Animated.View
      entering={fadesIn ? FadeIn.duration(ONBOARDING_ELEMENT_FADE_DURATION) : undefined}
      style={styles.filling}
    >
      <SafeAreaView style={styles.seeThrough}>
        <OnboardingStepHeader {...header} visible={isHeaderVisible} />
        <OnboardingContentWrapper
          step={step}
          contentAlignment={contentAlignment}
          title={title}
          footerHeight={footerHeight}
        >
          {children}
        </OnboardingContentWrapper>
        {footer && hasFooter && (
          <OnboardingFooter {...footer} isCurrent={isFooterCurrent} onHeight={setFooterHeight} />
        )}
      </SafeAreaView>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  filling: {flex: 1},
  seeThrough: {backgroundColor: 'transparent'},
})
