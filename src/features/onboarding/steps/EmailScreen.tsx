import {useNavigation, usePreventRemove, useRoute} from '@react-navigation/native'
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
import {KEYBOARD_BY_STEP} from '../state/steps'
import {useEmailCheck} from './useEmailCheck'

export const EmailScreen = withOnboardingStepGuard('email', EmailScreenContent)

function EmailScreenContent() {
  const {t} = useTranslation()
  const comesFromIntro = useComesFromIntro()
  const email = useOnboardingStore(form => form.email)
  const setEmail = useOnboardingStore(form => form.setEmail)
  const input = useRef<TextInputInstance>(null)
  const {error, setError, isChecking, proceed} = useEmailCheck()

  useOnboardingStep('email', true)
  useOnboardingInputFocus(input, 'email', {waitsAtFirst: comesFromIntro})
  useNoWayBack()

  return (
    <StepScreen
      step="email"
      title={
        <AnswerTitle
          title={t('onboarding.emailTitle')}
          hint={t('onboarding.emailSubtitle')}
          fields={['email']}
          error={error}
        />
      }
      header={{
        rightActionLabel: t('common.login'),
        onRightActionPress: () => navigate(Routes.LOGIN),
      }}
      footer={{onPress: proceed, loadingOverride: isChecking}}
      fadesIn={comesFromIntro}
    >
      <OnboardingInput
        inputRef={input}
        placeholder={t('onboarding.emailPlaceholder')}
        value={email}
        onChangeText={text => {
          setError(null)
          setEmail(text)
        }}
        onSubmitEditing={proceed}
        keyboardType={KEYBOARD_BY_STEP.email}
        autoComplete="email"
        textContentType="emailAddress"
        autoFocus={!comesFromIntro}
        adjustsFontSizeToFit
      />
    </StepScreen>
  )
}

function useComesFromIntro(): boolean {
  const {params} = useRoute()
  return (params as {delayedAutoFocus?: boolean} | undefined)?.delayedAutoFocus === true
}

/** The intro is over for good. Only a reset of the whole stack may take the step away. */
function useNoWayBack() {
  const navigation = useNavigation()
  usePreventRemove(true, ({data}) => {
    if (data.action.type === 'RESET') navigation.dispatch(data.action)
  })
}
