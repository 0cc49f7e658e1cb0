import {useEffect, useEffectEvent, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {ThemeLottieView} from '@/ui/vector-animation'
import logo from '../../../assets/brand/intro-logo.json'
import {INTRO_STEP3_START_DELAY_MS} from './timeline/introTimeline'
import {schedule} from './timeline/schedule'

// At 1 browsers have left the last frame behind and show nothing.
const LAST_FRAME = 1 - 1 / (logo.op - logo.ip)

type IntroLogoLottieProps = {start?: boolean; onStep3Start?: () => void}

/** The dots that grow into the word mark. Its first frame is empty, so it can wait in its place. */
export function IntroLogoLottie({start = false, onStep3Start}: IntroLogoLottieProps) {
  const [isAtRest, setAtRest] = useState(false)
  const startStep3 = useEffectEvent(() => onStep3Start?.())
  useEffect(() => {
    if (start) return schedule([[INTRO_STEP3_START_DELAY_MS, startStep3]])
  }, [start])

  return (
    <View style={styles.layer}>
      <ThemeLottieView
        document={logo}
        autoPlay={start && !isAtRest}
        // Another theme brings a new document, which would otherwise play from its start.
        progress={isAtRest ? LAST_FRAME : undefined}
        onFinished={() => setAtRest(true)}
        style={styles.logo}
        testID="intro-logo"
      />
    </View>
  )
}

const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, justifyContent: 'center', pointerEvents: 'none'},
  logo: {height: 240, marginHorizontal: 20},
})
