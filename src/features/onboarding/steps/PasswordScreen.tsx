import {useRef} from 'react'
import {useTranslation} from 'react-i18next'
import type {TextInputInstance} from 'react-native'
import {Routes} from '@/platform/pages/routes'
import {AnswerTitle} from '../frame/AnswerTitle'
import {OnboardingInput} from '../frame/OnboardingInput'
import {StepScreen} from '../frame/StepScreen'
import {useNextStep} from '../frame/useNextStep'
import {useOnboardingInputFocus} from '../frame/useOnboardingInputFocus'
import {useOnboardingStep} from '../frame/useOnboardingStep'
import {withOnboardingStepGuard} from '../frame/withOnboardingStepGuard'
import {getCanContinueForStep} from '../state/form'
import {useOnboardingStore} from '../state/onboardingStore'
import {useOnboardingAuth} from '../useOnboardingAuth'

export const PasswordScreen = withOnboardingStepGuard('password', PasswordScreenContent)

function PasswordScreenContent() {
  const {t} = useTranslation()
  const {actions} = useOnboardingAuth()
  const goOn = useNextStep('password')
  const password = useOnboardingStore(form => form.password)
  const setPassword = useOnboardingStore(form => form.setPassword)
  const isTooShort = useOnboardingStore(
    form => form.password !== '' && !getCanContinueForStep('password', form),
  )
  const input = useRef<TextInputInstance>(null)

  useOnboardingStep('password')
  useOnboardingInputFocus(input, 'password')

  async function proceed() {
    const {canContinue, isSubmitting, password: sent} = useOnboardingStore.getState()
    if (!canContinue || isSubmitting) return
    const {ok} = await actions.createIncompleteSignupSession()
    // One that was typed meanwhile has yet to be sent.
    if (ok && useOnboardingStore.getState().password === sent) goOn(Routes.PHONE_NUMBER)
  }

  return (
    <StepScreen
      step="password"
      title={
        <AnswerTitle
          title={t('onboarding.passwordTitle')}
          hint={t(isTooShort ? 'errors.passwordTooShort' : 'onboarding.passwordSubtitle')}
          fields={['password']}
        />
      }
      footer={{onPress: () => void proceed()}}
    >
      <OnboardingInput
        inputRef={input}
        placeholder={t('common.password')}
        value={password}
        onChangeText={setPassword}
        onSubmitEditing={() => void proceed()}
        secureTextEntry
        autoComplete="new-password"
        textContentType="newPassword"
      />
    </StepScreen>
  )
}
