import {useFocusEffect} from '@react-navigation/native'
import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import type {Gender} from '@/data/repositories/records/auth'
import {repositories} from '@/data/repositories/repositories'
import {dismissKeyboard} from '@/platform/device'
import {Routes} from '@/platform/pages/routes'
import {createStyles} from '@/platform/theme'
import {AnswerTitle} from '../frame/AnswerTitle'
import {StepScreen} from '../frame/StepScreen'
import {useNextStep} from '../frame/useNextStep'
import {useOnboardingStep} from '../frame/useOnboardingStep'
import {withOnboardingStepGuard} from '../frame/withOnboardingStepGuard'
import {hasSignupEnded} from '../leaveSignup'
import {confirmedAnswers} from '../state/confirmedAnswers'
import {useOnboardingStore} from '../state/onboardingStore'
import {Pill} from './Pill'

const CHOICES = [
  {value: 'Woman', labelKey: 'onboarding.gender.woman'},
  {value: 'Man', labelKey: 'onboarding.gender.man'},
  {value: 'NonBinary', labelKey: 'onboarding.gender.nonBinary'},
  {value: 'PreferNotToSay', labelKey: 'onboarding.gender.preferNotToSay'},
] as const

export const GenderScreen = withOnboardingStepGuard('gender', GenderScreenContent)

function GenderScreenContent() {
  const {t} = useTranslation()
  const styles = useStyles()
  const gender = useOnboardingStore(form => form.gender)
  const isSaving = useOnboardingStore(form => form.isSavingGender)
  const {error, choose} = useChooseGender()

  useOnboardingStep('gender')
  // It would still type into the age.
  useFocusEffect(dismissKeyboard)

  return (
    <StepScreen
      step="gender"
      title={
        <AnswerTitle
          title={t('onboarding.gender.title')}
          hint={t('onboarding.gender.subtitle')}
          fields={['gender']}
          error={error}
        />
      }
    >
      <View style={styles.choices}>
        {CHOICES.map(({value, labelKey}) => (
          <Pill
            key={value}
            testID={`onboarding.gender.${value}`}
            variant="selection"
            label={t(labelKey)}
            selected={gender === value}
            disabled={isSaving}
            loading={isSaving && gender === value}
            onPress={() => void choose(value)}
          />
        ))}
      </View>
    </StepScreen>
  )
}

/** A tap answers the step: the choice is saved and the next step follows. */
function useChooseGender() {
  const {t} = useTranslation()
  const goOn = useNextStep('gender')
  const [error, setError] = useState<string | null>(null)

  async function choose(gender: Gender) {
    const {isSavingGender, setGender, setIsSavingGender} = useOnboardingStore.getState()
    if (isSavingGender) return
    setError(null)
    setGender(gender)
    setIsSavingGender(true)
    try {
      await repositories.auth.saveOnboardingGender(gender)
      confirmedAnswers.add({gender})
      goOn(Routes.USERNAME)
    } catch {
      if (!hasSignupEnded()) setError(t('onboarding.gender.saveError'))
    } finally {
      setIsSavingGender(false)
    }
  }

  return {error, choose}
}

const useStyles = createStyles(({spacing}) => ({
  choices: {
    alignItems: 'center',
    gap: spacing.md,
    paddingVertical: spacing.md,
    paddingHorizontal: spacing.xl,
  },
}))
