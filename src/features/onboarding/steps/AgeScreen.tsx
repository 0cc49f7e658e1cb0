import {useRef, useState} from 'react'
import {useTranslation} from 'react-i18next'
import type {TextInputInstance} from 'react-native'
import {repositories} from '@/data/repositories/repositories'
import {Routes} from '@/platform/pages/routes'
import {useOneAtATime} from '@/platform/useOneAtATime'
import {AnswerTitle} from '../frame/AnswerTitle'
import {OnboardingInput} from '../frame/OnboardingInput'
import {StepScreen} from '../frame/StepScreen'
import {useNextStep} from '../frame/useNextStep'
import {useOnboardingInputFocus} from '../frame/useOnboardingInputFocus'
import {useOnboardingStep} from '../frame/useOnboardingStep'
import {withOnboardingStepGuard} from '../frame/withOnboardingStepGuard'
import {hasSignupEnded} from '../leaveSignup'
import {confirmedAnswers} from '../state/confirmedAnswers'
import {useOnboardingStore} from '../state/onboardingStore'
import {KEYBOARD_BY_STEP} from '../state/steps'
import {digitsIn} from './digitsIn'

export const AgeScreen = withOnboardingStepGuard('age', AgeScreenContent)

function AgeScreenContent() {
  const {t} = useTranslation()
  const age = useOnboardingStore(form => form.age)
  const setAge = useOnboardingStore(form => form.setAge)
  const input = useRef<TextInputInstance>(null)
  const {error, setError, isSaving, save} = useSaveAge()

  useOnboardingStep('age')
  useOnboardingInputFocus(input, 'age')

  return (
    <StepScreen
      step="age"
      title={
        <AnswerTitle
          title={t('onboarding.age.title')}
          hint={t('onboarding.age.subtitle')}
          fields={['age']}
          error={error}
        />
      }
      footer={{onPress: save, loadingOverride: isSaving}}
    >
      <OnboardingInput
        inputRef={input}
        placeholder={t('onboarding.age.placeholder')}
        value={age}
        onChangeText={text => {
          setError(null)
          setAge(digitsIn(text))
        }}
        onSubmitEditing={save}
        keyboardType={KEYBOARD_BY_STEP.age}
      />
    </StepScreen>
  )
}

function useSaveAge() {
  const {t} = useTranslation()
  const goOn = useNextStep('age')
  const [error, setError] = useState<string | null>(null)
  const {isBusy, run} = useOneAtATime()

  async function save() {
    const {age, canContinue} = useOnboardingStore.getState()
    if (!canContinue) return
    setError(null)
    try {
      await repositories.auth.saveOnboardingAge(parseInt(age, 10))
      confirmedAnswers.add({age})
      // One that was typed meanwhile has yet to be saved.
      if (useOnboardingStore.getState().age === age) goOn(Routes.GENDER)
    } catch {
      if (!hasSignupEnded()) setError(t('onboarding.age.saveError'))
    }
  }

  return {error, setError, isSaving: isBusy, save: () => run(save)}
}
