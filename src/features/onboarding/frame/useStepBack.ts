import {useFocusEffect, useNavigation, useNavigationState} from '@react-navigation/native'
import {useCallback, useEffect, useRef} from 'react'
import {signupSession} from '@/data/repositories/session/signupSession'
import {dismissKeyboard} from '@/platform/device'
import {onHardwareBack} from '@/platform/hardwareBack'
import {askToLeaveSignup} from '../leaveSignup'
import {useOnboardingStore} from '../state/onboardingStore'
import {getOnboardingFlowPlan} from '../state/steps'
import {
  hasRegisteredOnboardingInput,
  scheduleOnboardingBackNavigationWithKeyboardPreserved,
} from './inputRegistry'
import {useEarlierStepBeneath} from './useEarlierStepBeneath'

/** The way back from a step, for the header's arrow and for the phone's own button. */
export function useStepBack() {
  const navigation = useNavigation()
  useEarlierStepBeneath()
  const isAtBottom = useNavigationState(stack => stack.index === 0)
  const isSavingGender = useOnboardingStore(state => state.isSavingGender)
  const isFirstStep = useOnboardingStore(
    ({onboardingFlow, step}) => getOnboardingFlowPlan(onboardingFlow).indexOf(step) === 0,
  )
  const cancelPending = useRef<(() => void) | null>(null)
  useEffect(() => () => cancelPending.current?.(), [])

  // Where nothing lies beneath a resumed sign-up, it can only be given up.
  const canLeave = isAtBottom && signupSession.get() !== null
  const canGoBack = (!isAtBottom || canLeave) && !isSavingGender

  const goBack = useCallback(() => {
    if (cancelPending.current) return
    if (canLeave) return askToLeaveSignup()

    const navigateBack = () => navigation.goBack()
    const previousStep = useOnboardingStore.getState().goToPreviousStep()
    if (!previousStep) return navigateBack()
    if (!hasRegisteredOnboardingInput(previousStep)) dismissKeyboard()
    // The screen stays for most of the slide, else its place would be empty meanwhile.
    cancelPending.current = scheduleOnboardingBackNavigationWithKeyboardPreserved({
      previousStep,
      navigateBack,
      onComplete: () => {
        cancelPending.current = null
      },
    })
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
