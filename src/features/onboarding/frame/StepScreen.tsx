import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'
import Animated, {FadeIn} from 'react-native-reanimated'
import {SafeAreaView} from '@/ui/chrome'
import {ONBOARDING_ELEMENT_FADE_DURATION} from '../state/steps'

type StepScreenProps = {
  /** For the first layer, which has no content to slide after. */
  fadesIn?: boolean
  children: ReactNode
}

/** One layer of the frame: the ground lies beneath all of them. */
export function StepScreen({fadesIn = false, children}: StepScreenProps) {
  return (
    <Animated.View
      entering={fadesIn ? FadeIn.duration(ONBOARDING_ELEMENT_FADE_DURATION) : undefined}
      style={styles.filling}
    >
      <SafeAreaView style={styles.seeThrough}>{children}</SafeAreaView>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  filling: {flex: 1},
  seeThrough: {backgroundColor: 'transparent'},
})
