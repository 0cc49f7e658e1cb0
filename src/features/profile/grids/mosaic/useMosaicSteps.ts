import {useIsFocused} from '@react-navigation/native'
import {useEffect} from 'react'
import {
  cancelAnimation,
  type SharedValue,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated'
import {useReducedMotion} from '@/platform/reducedMotion'

const FIRST_STEP_MS = 1000
const STEP_MS = 1850
const STEP_SPRING = {duration: 850, dampingRatio: 0.85}

/**
 * Counts from 0 to `steps` and begins anew, for ever; the last step looks like the first. It stands
 * still while nobody sees it, and for those who want no motion.
 */
export function useMosaicSteps(steps: number): SharedValue<number> {
  const progress = useSharedValue(0)
  const isFocused = useIsFocused()
  const isStill = useReducedMotion()

  useEffect(() => {
    if (!isFocused || isStill) return
    let step = 0
    let timer = setTimeout(goOn, FIRST_STEP_MS)

    function goOn() {
      step += 1
      const isLast = step === steps
      progress.set(
        withSpring(step, STEP_SPRING, finished => {
          'worklet'
          if (finished && isLast) progress.set(0)
        }),
      )
      if (isLast) step = 0
      timer = setTimeout(goOn, STEP_MS)
    }

    return () => {
      clearTimeout(timer)
      cancelAnimation(progress)
      progress.set(0)
    }
  }, [isFocused, isStill, steps, progress])

  return progress
}
