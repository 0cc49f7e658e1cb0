import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {useSharedValue, withSpring, withTiming} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import {navigate} from '@/platform/pages/navigation'
import {Routes} from '@/platform/pages/routes'
import {LAST_STEP_INDEX} from './introTimeline'

const PAGE_SPRING = {duration: 750, dampingRatio: 0.85}
const BACKGROUND_MS = 750
const EXIT_MS = 400

/** One page down with every press, and from the last one out to the sign-up. */
export function useIntroSteps(screenHeight: number) {
  const [activeStep, setActiveStep] = useState(0)
  const isLeaving = useRef(false)
  const scrollY = useSharedValue(0)
  const bgProgress = useSharedValue(0)
  const exitOpacity = useSharedValue(1)

  const settle = useEffectEvent(() => scrollY.set(activeStep * screenHeight))
  useEffect(() => settle(), [screenHeight])

  function goOn() {
    if (activeStep < LAST_STEP_INDEX) {
      const next = activeStep + 1
      setActiveStep(next)
      scrollY.set(withSpring(next * screenHeight, PAGE_SPRING))
      bgProgress.set(withTiming(next === LAST_STEP_INDEX ? 1 : 0, {duration: BACKGROUND_MS}))
    } else if (!isLeaving.current) {
      isLeaving.current = true
      exitOpacity.set(withTiming(0, {duration: EXIT_MS}, () => scheduleOnRN(openSignUp)))
    }
  }

  return {activeStep, goOn, scrollY, bgProgress, exitOpacity}
}

function openSignUp() {
  navigate(Routes.EMAIL, {delayedAutoFocus: true})
}
