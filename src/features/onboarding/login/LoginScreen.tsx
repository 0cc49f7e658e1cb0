import {useFocusEffect} from '@react-navigation/native'
import {useRef, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {type TextInputInstance, View} from 'react-native'
import {dismissKeyboard} from '@/platform/device'
import {openInAppBrowser} from '@/platform/outside/openInAppBrowser'
import {HELP_CENTER_URL} from '@/platform/outside/webLinks'
import {createStyles} from '@/platform/theme'
import {AnswerTitle} from '../frame/AnswerTitle'
import {KEEPS_KEYBOARD} from '../frame/OnboardingInput'
import {StepScreen} from '../frame/StepScreen'
import {useOnboardingStep} from '../frame/useOnboardingStep'
import {useOnboardingStore} from '../state/onboardingStore'
import {AuthInput} from './AuthInput'
import {ForgotPassword} from './ForgotPassword'
import {useLogin} from './useLogin'

/** For those who have an account. It takes the place of the password step in the frame. */
export function LoginScreen() {
  const {t} = useTranslation()
  const styles = useStyles()
  const setEmail = useOnboardingStore(form => form.setEmail)
  const [identifier, setIdentifier] = useState('')
  const [password, setPassword] = useState('')
  const passwordInput = useRef<TextInputInstance>(null)
  const {error, setError, isSigningIn, signIn} = useLogin()
  const isComplete = identifier.trim() !== '' && password !== ''

  useOnboardingStep('password', false, false)
  // It would still type into the e-mail step.
  useFocusEffect(dismissKeyboard)

  function submit() {
    if (isComplete) signIn(identifier.trim(), password)
  }

  return (
    <StepScreen
      step="password"
      contentAlignment="top"
      title={
        <AnswerTitle
          title={t('onboarding.login.welcomeBackTitle')}
          hint={t('onboarding.loginSubtitle')}
          fields={['password', 'email']}
          error={error}
        />
      }
      header={{
        progressHidden: true,
        rightActionLabel: t('common.help'),
        onRightActionPress: () => void openInAppBrowser(HELP_CENTER_URL),
      }}
      footer={{
        text: t('onboarding.login.signIn'),
        onPress: submit,
        loadingOverride: isSigningIn,
        disabledOverride: !isComplete || isSigningIn,
        content: <ForgotPassword identifier={identifier.trim()} onError={setError} />,
      }}
    >
      <View style={styles.form}>
        <AuthInput
          placeholder={t('onboarding.login.identifierPlaceholder')}
          value={identifier}
          onChangeText={text => {
            setIdentifier(text)
            setEmail(text)
            setError(null)
          }}
          onSubmitEditing={() => passwordInput.current?.focus()}
          returnKeyType="next"
          {...KEEPS_KEYBOARD}
          keyboardType="email-address"
          autoComplete="username"
          autoCapitalize="none"
          autoCorrect={false}
        />
        <AuthInput
          inputRef={passwordInput}
          placeholder={t('common.password')}
          value={password}
          onChangeText={text => {
            setPassword(text)
            setError(null)
          }}
          onSubmitEditing={submit}
          secureTextEntry
          autoComplete="current-password"
          textContentType="password"
          autoCapitalize="none"
          autoCorrect={false}
        />
      </View>
    </StepScreen>
  )
}

const useStyles = createStyles(({spacing}) => ({
  form: {width: '100%', gap: spacing.sm, paddingTop: spacing.xl, paddingHorizontal: spacing.xl},
}))
