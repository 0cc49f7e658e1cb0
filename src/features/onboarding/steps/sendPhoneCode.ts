import {repositories} from '@/data/repositories/repositories'
import type {TextKey} from '@/i18n/texts'
import {i18n} from '@/platform/localisation'
import {appAlert, useToastStore} from '@/ui/feedback'
import {useOnboardingStore} from '../state/onboardingStore'
import {dialledNumber} from './phoneNumbers'

/** Sends a code to the number in the form. Returns the key of what went wrong, or null. */
export async function sendPhoneCode(): Promise<TextKey | null> {
  const form = useOnboardingStore.getState()
  const {phoneCode, phoneNumber} = dialledNumber(form.phoneCountryCode, form.phoneNumber)
  const {ok, messageKey, simulatedCode} = await repositories.auth.sendPhoneVerificationCode(
    phoneCode + phoneNumber,
  )
  if (!ok) return messageKey ?? 'onboarding.phone.errors.sendCodeFailed'
  if (simulatedCode) showSimulatedMessage(simulatedCode)
  return null
}

/** A toast has room for a few words only, so a press shows the whole message. */
function showSimulatedMessage(code: string) {
  const text = i18n.t('mock.smsSent', {code})
  useToastStore.getState().showInfo({
    text,
    duration: 5000,
    onPress: () => appAlert(code, text, [{text: i18n.t('common.ok')}]),
  })
}
