import type {TextKey} from '@/i18n/texts'
import type {OnboardingValidationError} from './onboardingStore'

export type SubtitleColor = 'default' | 'alert' | 'success'

export type OnboardingSubtitle = {subtitle: string; subtitleColor: SubtitleColor}

type SubtitleFacts = {
  /** Already translated. */
  localError: string | null
  validationErrors: readonly OnboardingValidationError[]
  /** Without any, every error counts. */
  validationErrorFields?: readonly string[]
  defaultSubtitle: string
  defaultColor?: SubtitleColor
  translate: (key: TextKey) => string
}

/** The line below a step's title: what went wrong, if anything did. */
export function resolveOnboardingSubtitle({
  localError,
  validationErrors,
  validationErrorFields = [],
  defaultSubtitle,
  defaultColor = 'default',
  translate,
}: SubtitleFacts): OnboardingSubtitle {
  if (localError) return {subtitle: localError, subtitleColor: 'alert'}

  const error = validationErrors.find(
    ({field}) => validationErrorFields.length === 0 || validationErrorFields.includes(field),
  )
  return error?.messageKey
    ? {subtitle: translate(error.messageKey), subtitleColor: 'alert'}
    : {subtitle: defaultSubtitle, subtitleColor: defaultColor}
}
