import {useRef} from 'react'
import {useTranslation} from 'react-i18next'
import {Text, type TextInputInstance, View} from 'react-native'
import {Routes} from '@/platform/pages/routes'
import {createStyles} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {ANSWER_LIMIT, ANSWER_LINE_HEIGHT} from '../frame/inputFit'
import {OnboardingTitle} from '../frame/OnboardingTitle'
import {StepScreen} from '../frame/StepScreen'
import {useNextStep} from '../frame/useNextStep'
import {useOnboardingInputFocus} from '../frame/useOnboardingInputFocus'
import {useOnboardingStep} from '../frame/useOnboardingStep'
import {withOnboardingStepGuard} from '../frame/withOnboardingStepGuard'
import {useOnboardingStore} from '../state/onboardingStore'
import {useOnboardingAuth} from '../useOnboardingAuth'
import {UsernameInput} from './UsernameInput'
import {usernameSubtitle} from './usernameSubtitle'
import {useUsernameStatus} from './useUsernameStatus'
import {useUsernameSuggestions} from './useUsernameSuggestions'

export const UsernameScreen = withOnboardingStepGuard('username', UsernameScreenContent)

function UsernameScreenContent() {
  const {t} = useTranslation()
  const styles = useStyles()
  const {state, actions} = useOnboardingAuth()
  const goOn = useNextStep('username')
  const username = useOnboardingStore(form => form.username)
  const input = useRef<TextInputInstance>(null)
  const {isChecking, status, checkAgain} = useUsernameStatus(username)
  const suggestions = useUsernameSuggestions()

  useOnboardingStep('username')
  useOnboardingInputFocus(input, 'username')

  async function submit() {
    const {canContinue, isSubmitting, username: sent} = useOnboardingStore.getState()
    if (!canContinue || isChecking || isSubmitting) return
    const {ok} = await actions.submitSignup()
    if (!ok) return checkAgain()
    // Another one that was chosen meanwhile has yet to be sent.
    if (useOnboardingStore.getState().username === sent) goOn(Routes.ONBOARDING_INTERESTS)
  }

  return (
    <StepScreen
      step="username"
      title={
        <OnboardingTitle
          title={t('onboarding.username.title')}
          {...usernameSubtitle({
            username,
            status,
            validationErrors: state.validationErrors,
            translate: t,
          })}
        />
      }
      footer={{
        onPress: () => void submit(),
        loadingOverride: isChecking || state.isSubmitting,
        disableInitialAnimation: true,
        content: suggestions.length > 0 && <Suggestions names={suggestions} />,
      }}
    >
      <UsernameInput
        inputRef={input}
        prefix={
          <Text maxFontSizeMultiplier={ANSWER_LIMIT} style={styles.at}>
            @
          </Text>
        }
        accessibilityLabel={t('onboarding.username.title')}
        value={username}
        onChangeText={chooseUsername}
        onSubmitEditing={() => void submit()}
      />
    </StepScreen>
  )
}

function Suggestions({names}: {names: readonly string[]}) {
  const styles = useStyles()
  return (
    <View style={styles.suggestions}>
      {names.map(name => (
        <CustomPressable
          key={name}
          focusable={false}
          onPress={() => chooseUsername(name)}
          style={styles.suggestion}
        >
          <Text style={styles.suggestionText}>{name}</Text>
        </CustomPressable>
      ))}
    </View>
  )
}

function chooseUsername(username: string) {
  const {setHasEditedUsernameManually, setUsername} = useOnboardingStore.getState()
  setHasEditedUsernameManually(true)
  setUsername(username)
}

const useStyles = createStyles(({borderRadius, colors, shadows, spacing, typography}) => ({
  at: {...typography.regularInput, lineHeight: ANSWER_LINE_HEIGHT, color: colors.tertiary},
  suggestions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: spacing.xs,
  },
  suggestion: {
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.md,
    borderRadius: borderRadius.full,
    borderWidth: 1,
    borderColor: colors.surfaceBorder,
    backgroundColor: colors.pillElevated,
    boxShadow: shadows.small,
  },
  suggestionText: {...typography.regularPlus, color: colors.primary},
}))
