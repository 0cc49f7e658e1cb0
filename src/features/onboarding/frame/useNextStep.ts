import {useNavigation} from '@react-navigation/native'
import {navigate} from '@/platform/pages/navigation'
import type {RouteName} from '@/platform/pages/routes'
import {useOnboardingStore} from '../state/onboardingStore'
import type {OnboardingStep} from '../state/steps'

/** Goes on to a route, unless the user left this step while its answer was on the way. */
export function useNextStep(step: OnboardingStep) {
  const navigation = useNavigation()

  return (route: RouteName) => {
    if (navigation.isFocused() && useOnboardingStore.getState().step === step) navigate(route)
  }
}
