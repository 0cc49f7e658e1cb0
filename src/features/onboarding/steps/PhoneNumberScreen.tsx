import {useEffect, useRef, useState} from 'react'
import {useTranslation} from 'react-i18next'
import type {TextInputInstance} from 'react-native'
import {CountryCodeSheet} from '@/features/settings'
import type {TextKey} from '@/i18n/texts'
import {navigate} from '@/platform/pages/navigation'
import {Routes} from '@/platform/pages/routes'
import {useOneAtATime} from '@/platform/useOneAtATime'
import {OnboardingTitle} from '../frame/OnboardingTitle'
import {StepScreen} from '../frame/StepScreen'
import {useNextStep} from '../frame/useNextStep'
import {useOnboardingInputFocus} from '../frame/useOnboardingInputFocus'
import {useOnboardingStep} from '../frame/useOnboardingStep'
import {withOnboardingStepGuard} from '../frame/withOnboardingStepGuard'
import {useOnboardingStore} from '../state/onboardingStore'
import {PhoneNumberField} from './PhoneNumberField'
import {DEFAULT_COUNTRY} from './phoneNumbers'
import {sendPhoneCode} from './sendPhoneCode'

export const PhoneNumberScreen = withOnboardingStepGuard('phoneNumber', PhoneNumberScreenContent)

function PhoneNumberScreenContent() {
  const {t} = useTranslation()
  const countryCode = useOnboardingStore(form => form.phoneCountryCode)
  const setCountryCode = useOnboardingStore(form => form.setPhoneCountryCode)
  const input = useRef<TextInputInstance>(null)
  const [isChoosingCountry, setChoosingCountry] = useState(false)
  const {errorKey, setErrorKey, isSending, send} = useSendCode()

  useOnboardingStep('phoneNumber')
  useOnboardingInputFocus(input, 'phoneNumber', {enabled: !isChoosingCountry})
  useEffect(() => {
    if (countryCode === null) setCountryCode(DEFAULT_COUNTRY)
  }, [countryCode, setCountryCode])

  function skip() {
    useOnboardingStore.getState().setPhoneVerificationMode('skipped')
    navigate(Routes.FULL_NAME)
  }

  return (
    <>
      <StepScreen
        step="phoneNumber"
        title={
          <OnboardingTitle
            title={t('onboarding.phone.title')}
            subtitle={t(errorKey ?? 'onboarding.phone.subtitle')}
            subtitleColor={errorKey ? 'alert' : 'default'}
          />
        }
        header={{rightActionLabel: t('common.skip'), onRightActionPress: skip}}
        footer={{onPress: send, loadingOverride: isSending}}
      >
        <PhoneNumberField
          inputRef={input}
          onChange={() => setErrorKey(null)}
          onCountryPress={() => setChoosingCountry(true)}
          onSubmit={send}
        />
      </StepScreen>
      <CountryCodeSheet
        visible={isChoosingCountry}
        selectedCountryCode={countryCode ?? DEFAULT_COUNTRY}
        onSelectCountryCode={setCountryCode}
        onDismiss={() => setChoosingCountry(false)}
      />
    </>
  )
}

function useSendCode() {
  const goOn = useNextStep('phoneNumber')
  const [errorKey, setErrorKey] = useState<TextKey | null>(null)
  const {isBusy, run} = useOneAtATime()

  async function send() {
    const {canContinue, setPhoneVerificationMode, setVerificationCode} =
      useOnboardingStore.getState()
    if (!canContinue) return
    setPhoneVerificationMode('required')
    setErrorKey(null)
    try {
      const refusalKey = await sendPhoneCode()
      if (refusalKey) return setErrorKey(refusalKey)
      // What was typed there belongs to an earlier code.
      setVerificationCode('')
      goOn(Routes.CONFIRM_PHONE_NUMBER)
    } catch {
      setErrorKey('onboarding.phone.errors.sendCodeFailed')
    }
  }

  return {errorKey, setErrorKey, isSending: isBusy, send: () => run(send)}
}
