import {useFocusEffect, useNavigation, usePreventRemove, useRoute} from '@react-navigation/native'
import {useCallback, useRef} from 'react'
import {useTranslation} from 'react-i18next'
import type {TextInputInstance} from 'react-native'
import {navigate} from '@/platform/navigation'
import {Routes} from '@/platform/routes'
import {whenIdle} from '@/platform/whenIdle'
import {AnswerTitle} from '../frame/AnswerTitle'
import {type InputRef, useRegisterOnboardingInput} from '../frame/inputRegistry'
import {OnboardingInput} from '../frame/OnboardingInput'
import {StepScreen} from '../frame/StepScreen'
import {useOnboardingStep} from '../frame/useOnboardingStep'
import {withOnboardingStepGuard} from '../frame/withOnboardingStepGuard'
import {parseEmailInput} from '../state/form'
import {useOnboardingStore} from '../state/onboardingStore'
import {useEmailCheck} from './useEmailCheck'

export const EmailScreen = withOnboardingStepGuard('email', EmailScreenContent)

function EmailScreenContent() {
  const {t} = useTranslation()
  const comesFromIntro = useComesFromIntro()
  const email = useOnboardingStore(form => form.email)
  const setEmail = useOnboardingStore(form => form.setEmail)
  const input = useRef<TextInputInstance>(null)
  const {error, setError, proceed} = useEmailCheck()

  useOnboardingStep('email', true)
  useRegisterOnboardingInput('email', input)
  useEmailFocus(input, comesFromIntro)
  useNoWayBack()

  return (
    <StepScreen
      step="email"
      title={
        <AnswerTitle
          title={t('onboarding.emailTitle')}
          hint={t('onboarding.emailSubtitle')}
          fields={['email']}
          error={error}
        />
      }
      header={{
        rightActionLabel: t('common.login'),
        onRightActionPress: () => navigate(Routes.LOGIN),
      }}
      footer={{onPress: proceed}}
      fadesIn={comesFromIntro}
    >
      <OnboardingInput
        inputRef={input}
        placeholder={t('onboarding.emailPlaceholder')}
        value={email}
        onChangeText={text => {
          setError(null)
          setEmail(parseEmailInput(text))
        }}
        onSubmitEditing={proceed}
        keyboardType="email-address"
        autoComplete="email"
        textContentType="emailAddress"
        autoFocus={false}
        adjustsFontSizeToFit
      />
    </StepScreen>
  )
}

function useComesFromIntro(): boolean {
  const {params} = useRoute()
  return (params as {delayedAutoFocus?: boolean} | undefined)?.delayedAutoFocus === true
}

/** After the intro, the keyboard waits until the picture stands still. */
function useEmailFocus(input: InputRef, isDelayed: boolean) {
  useFocusEffect(
    useCallback(() => {
      let frame: number | undefined
      const focus = () => {
        frame = requestAnimationFrame(() => input.current?.focus())
      }
      const cancelIdle = isDelayed ? whenIdle(focus) : focus()
      return () => {
        cancelIdle?.()
        if (frame !== undefined) cancelAnimationFrame(frame)
      }
    }, [input, isDelayed]),
  )
}

/** The intro is over for good. Only a reset of the whole stack may take the step away. */
function useNoWayBack() {
  const navigation = useNavigation()
  usePreventRemove(true, ({data}) => {
    if (data.action.type === 'RESET') navigation.dispatch(data.action)
  })
}
