import {useRef} from 'react'
import {useTranslation} from 'react-i18next'
import type {TextInputInstance} from 'react-native'
import {navigate} from '@/platform/pages/navigation'
import {Routes} from '@/platform/pages/routes'
import {AnswerTitle} from '../frame/AnswerTitle'
import {OnboardingInput} from '../frame/OnboardingInput'
import {StepScreen} from '../frame/StepScreen'
import {useOnboardingInputFocus} from '../frame/useOnboardingInputFocus'
import {useOnboardingStep} from '../frame/useOnboardingStep'
import {withOnboardingStepGuard} from '../frame/withOnboardingStepGuard'
import {useOnboardingStore} from '../state/onboardingStore'

export const FullNameScreen = withOnboardingStepGuard('fullName', FullNameScreenContent)

function FullNameScreenContent() {
  const {t} = useTranslation()
  const fullName = useOnboardingStore(form => form.fullName)
  const setFullName = useOnboardingStore(form => form.setFullName)
  const input = useRef<TextInputInstance>(null)

  useOnboardingStep('fullName')
  useOnboardingInputFocus(input, 'fullName')

  function proceed() {
    if (useOnboardingStore.getState().canContinue) navigate(Routes.AGE)
  }

  return (
    <StepScreen
      step="fullName"
      title={
        <AnswerTitle
          title={t('onboarding.fullNameTitle')}
          hint={t('onboarding.fullNameSubtitle')}
          fields={['fullName']}
        />
      }
      footer={{onPress: proceed}}
    >
      <OnboardingInput
        inputRef={input}
        placeholder={t('onboarding.fullNamePlaceholder')}
        value={fullName}
        onChangeText={setFullName}
        onSubmitEditing={proceed}
        autoCapitalize="words"
        autoComplete="name"
        textContentType="name"
        adjustsFontSizeToFit
      />
    </StepScreen>
  )
}
