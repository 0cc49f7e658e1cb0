import {useFocusEffect, useNavigation, useNavigationState} from '@react-navigation/native'
import {useCallback, useEffect, useRef} from 'react'
import {signupSession} from '@/data/repositories/session/signupSession'
import {dismissKeyboard} from '@/platform/device'
import {onHardwareBack} from '@/platform/pages/hardwareBack'
import {askToLeaveSignup} from '../leaveSignup'
import {useOnboardingStore} from '../state/onboardingStore'
import {
  getOnboardingFlowPlan,
  KEYBOARD_BY_STEP,
  ONBOARDING_ELEMENT_FADE_DURATION,
} from '../state/steps'
import {holdKeyboard} from './keyboard'

/** The way back from a step, for the header's arrow and for the phone's own button. */
export function useStepBack() {
  const navigation = useNavigation()
  const isAtBottom = useNavigationState(stack => stack.index === 0)
  const isSavingGender = useOnboardingStore(state => state.isSavingGender)
  const isFirstStep = useOnboardingStore(
    ({onboardingFlow, step}) => getOnboardingFlowPlan(onboardingFlow).indexOf(step) === 0,
  )
  const departure = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(departure.current), [])

  // Where nothing lies beneath a resumed sign-up, it can only be given up.
  const canLeave = isAtBottom && signupSession.get() !== null
  const canGoBack = (!isAtBottom || canLeave) && !isSavingGender

  const goBack = useCallback(() => {
    if (departure.current !== undefined) return
    if (canLeave) return askToLeaveSignup()

    const previousStep = useOnboardingStore.getState().goToPreviousStep()
    if (!previousStep) return navigation.goBack()
    const keyboard = KEYBOARD_BY_STEP[previousStep]
    if (keyboard) holdKeyboard(keyboard)
    else dismissKeyboard()
    // The screen stays for most of the slide, else its place would be empty meanwhile.
    departure.current = setTimeout(() => navigation.goBack(), ONBOARDING_ELEMENT_FADE_DURATION)
  }, [navigation, canLeave])

  useFocusEffect(
    useCallback(
      () =>
        onHardwareBack(() => {
          if (canGoBack) goBack()
          return true
        }),
      [canGoBack, goBack],
    ),
  )

  return {isBackShown: canGoBack && !isFirstStep, goBack}
}
