import {useFocusEffect} from '@react-navigation/native'
import {useCallback} from 'react'
import {useOnboardingStore} from '../state/onboardingStore'
import {ONBOARDING_STEP_TRANSITION_DELAY, type OnboardingStep} from '../state/steps'
import {noteArrival} from './secondTap'

/**
 * Moves the frame to this step whenever its screen gains focus: the content slides in, header and
 * footer follow a frame later, and the progress bar another.
 */
export function useOnboardingStep(step: OnboardingStep, immediate = false, withProgress = true) {
  useFocusEffect(
    useCallback(() => {
      const {setStep, setChromeAndFooterStep, setProgressStep} = useOnboardingStore.getState()
      noteArrival(step)
      let timer: ReturnType<typeof setTimeout> | undefined
      let frame = requestAnimationFrame(() => {
        // Frames may come sooner than the timer, and the footer's button must not take the answer
        // of the step before for its own.
        clearTimeout(timer)
        setStep(step)
        setChromeAndFooterStep(step)
        if (withProgress) frame = requestAnimationFrame(() => setProgressStep(step))
      })
      if (immediate) setStep(step)
      else timer = setTimeout(() => setStep(step), ONBOARDING_STEP_TRANSITION_DELAY)

      return () => {
        cancelAnimationFrame(frame)
        clearTimeout(timer)
      }
    }, [step, immediate, withProgress]),
  )
}
