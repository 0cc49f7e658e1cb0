import {useTranslation} from 'react-i18next'
import {useOnboardingStore} from '../state/onboardingStore'
import {resolveOnboardingSubtitle} from '../state/subtitle'
import {OnboardingTitle} from './OnboardingTitle'

type AnswerTitleProps = {
  title: string
  hint: string
  /** The fields whose refusals take the place of the hint. */
  fields: readonly string[]
  /** Comes before any refusal. */
  error?: string | null
}

/** A step's title, and below it what is wrong with the answer. */
export function AnswerTitle({title, hint, fields, error = null}: AnswerTitleProps) {
  const {t} = useTranslation()
  const validationErrors = useOnboardingStore(form => form.validationErrors)
  const subtitle = resolveOnboardingSubtitle({
    localError: error,
    validationErrors,
    validationErrorFields: fields,
    defaultSubtitle: hint,
    translate: t,
  })
  return <OnboardingTitle title={title} {...subtitle} />
}
