import {useEffect, useEffectEvent} from 'react'
import {StyleSheet, View} from 'react-native'
import {ThemeLottieView} from '@/ui/vector-animation'
import logo from '../../../assets/brand/intro-logo.json'
import {INTRO_STEP3_START_DELAY_MS} from './introTimeline'
import {schedule} from './schedule'

type IntroLogoLottieProps = {start?: boolean; onStep3Start?: () => void}

/** The dots that grow into the word mark. */
export function IntroLogoLottie({start = false, onStep3Start}: IntroLogoLottieProps) {
  const startStep3 = useEffectEvent(() => onStep3Start?.())
  useEffect(() => {
    if (start) return schedule([[INTRO_STEP3_START_DELAY_MS, startStep3]])
  }, [start])

  if (!start) return null
  return (
    <View style={styles.layer}>
      <ThemeLottieView document={logo} autoPlay style={styles.logo} testID="intro-logo" />
    </View>
  )
}

const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, justifyContent: 'center', pointerEvents: 'none'},
  logo: {height: 240, marginHorizontal: 20},
})
