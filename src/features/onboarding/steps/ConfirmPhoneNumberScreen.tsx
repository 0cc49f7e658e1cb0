import {useRef} from 'react'
import {useTranslation} from 'react-i18next'
import type {TextInputInstance} from 'react-native'
import {repositories} from '@/data/repositories/repositories'
import {Routes} from '@/platform/pages/routes'
import {useOneAtATime} from '@/platform/useOneAtATime'
import {OnboardingInput} from '../frame/OnboardingInput'
import {OnboardingTitle} from '../frame/OnboardingTitle'
import {StepScreen} from '../frame/StepScreen'
import {useNextStep} from '../frame/useNextStep'
import {useOnboardingInputFocus} from '../frame/useOnboardingInputFocus'
import {useOnboardingStep} from '../frame/useOnboardingStep'
import {withOnboardingStepGuard} from '../frame/withOnboardingStepGuard'
import {useOnboardingStore} from '../state/onboardingStore'
import {KEYBOARD_BY_STEP} from '../state/steps'
import {useCountdown} from '../useCountdown'
import {useOnboardingAuth} from '../useOnboardingAuth'
import {dialledNumber, normalizePhoneInput} from './phoneNumbers'
import {ResendCode} from './ResendCode'

const CODE_LENGTH = 6
const RESEND_WAIT_SECONDS = 60

export const ConfirmPhoneNumberScreen = withOnboardingStepGuard(
  'confirmPhoneNumber',
  ConfirmPhoneNumberScreenContent,
)

function ConfirmPhoneNumberScreenContent() {
  const {t} = useTranslation()
  const {state} = useOnboardingAuth()
  const code = useOnboardingStore(form => form.verificationCode)
  const setCode = useOnboardingStore(form => form.setVerificationCode)
  const phoneNumber = useOnboardingStore(form => form.phoneNumber)
  const countryCode = useOnboardingStore(form => form.phoneCountryCode)
  const input = useRef<TextInputInstance>(null)
  const {isVerifying, verify} = useVerifyCode()
  // Goes on while the footer is away.
  const [secondsToWait, startCountdown] = useCountdown(RESEND_WAIT_SECONDS)

  useOnboardingStep('confirmPhoneNumber')
  useOnboardingInputFocus(input, 'confirmPhoneNumber')

  const dialled = dialledNumber(countryCode, phoneNumber)
  const hint = phoneNumber
    ? t('onboarding.confirmCode.subtitleWithNumber', dialled)
        // No line ends within the number.
        .replace(`${dialled.phoneCode} `, `${dialled.phoneCode}\u00A0`)
    : t('onboarding.confirmCode.subtitleNoNumber')

  return (
    <StepScreen
      step="confirmPhoneNumber"
      title={
        <OnboardingTitle
          title={t('onboarding.confirmCode.title')}
          subtitle={state.otpErrorMessage ?? hint}
          subtitleColor={state.otpErrorMessage ? 'alert' : 'default'}
        />
      }
      footer={{
        onPress: verify,
        loadingOverride: isVerifying,
        content: (
          <ResendCode
            secondsToWait={secondsToWait}
            onSent={() => startCountdown(RESEND_WAIT_SECONDS)}
          />
        ),
      }}
    >
      <OnboardingInput
        inputRef={input}
        placeholder={t('onboarding.confirmCode.placeholder')}
        value={code}
        onChangeText={text => setCode(normalizePhoneInput(text).slice(0, CODE_LENGTH))}
        onSubmitEditing={verify}
        keyboardType={KEYBOARD_BY_STEP.confirmPhoneNumber}
        returnKeyType="done"
        autoComplete="one-time-code"
      />
    </StepScreen>
  )
}

function useVerifyCode() {
  const {t} = useTranslation()
  const goOn = useNextStep('confirmPhoneNumber')
  const {isBusy, run} = useOneAtATime()

  async function verify() {
    const {canContinue, verificationCode, setOtpErrorMessage} = useOnboardingStore.getState()
    if (!canContinue) return
    setOtpErrorMessage(null)
    try {
      const isRight = await repositories.auth.verifyPhoneCode(verificationCode)
      if (isRight) goOn(Routes.FULL_NAME)
      else setOtpErrorMessage(t('onboarding.confirmCode.errors.invalidCode'))
    } catch {
      setOtpErrorMessage(t('errors.pleaseTryAgain'))
    }
  }

  return {isVerifying: isBusy, verify: () => run(verify)}
}
