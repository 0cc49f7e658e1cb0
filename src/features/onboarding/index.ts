export {OnboardingNavigator} from './OnboardingNavigator'
