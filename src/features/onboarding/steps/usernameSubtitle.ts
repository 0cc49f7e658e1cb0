import type {UsernameStatus} from '@/data/repositories/records/auth'
import type {TextKey} from '@/i18n/texts'
import type {OnboardingValidationError} from '../state/onboardingStore'
import {type OnboardingSubtitle, resolveOnboardingSubtitle} from '../state/subtitle'

type UsernameFacts = {
  username: string
  status: UsernameStatus | null
  validationErrors: readonly OnboardingValidationError[]
  translate: (key: TextKey, values: {username: string}) => string
}

/** A name that the service refused is never called available, whatever an earlier check said. */
export function usernameSubtitle({
  username,
  status,
  validationErrors,
  translate,
}: UsernameFacts): OnboardingSubtitle {
  const values = {username: username.trim()}
  const isRefused = validationErrors.some(({field}) => field === 'username')

  if (status === 'unavailable') {
    return {subtitle: translate('onboarding.username.unavailable', values), subtitleColor: 'alert'}
  }
  if (status === 'invalid') {
    return {subtitle: translate('onboarding.username.invalid', values), subtitleColor: 'alert'}
  }
  if (status === 'available' && !isRefused) {
    return {subtitle: translate('onboarding.username.available', values), subtitleColor: 'success'}
  }
  return resolveOnboardingSubtitle({
    localError: null,
    validationErrors,
    validationErrorFields: ['username'],
    defaultSubtitle: translate('onboarding.username.canChangeLater', values),
    translate: key => translate(key, values),
  })
}
