export {OnboardingNavigator} from './OnboardingNavigator'
export {clearOnboardingDraft} from './state/draft'
