import {useFocusEffect, useNavigation, usePreventRemove, useRoute} from '@react-navigation/native'
import {useCallback, useRef, useState} from 'react'
import {useTranslation} from 'react-i18next'
import type {TextInputInstance} from 'react-native'
import {signupSession} from '@/data/repositories/session/signupSession'
import {navigate} from '@/platform/navigation'
import {Routes} from '@/platform/routes'
import {whenIdle} from '@/platform/whenIdle'
import {OnboardingContentWrapper} from '../frame/OnboardingContentWrapper'
import {OnboardingFooter} from '../frame/OnboardingFooter'
import {OnboardingInput} from '../frame/OnboardingInput'
import {OnboardingStepHeader} from '../frame/OnboardingStepHeader'
import {OnboardingTitle} from '../frame/OnboardingTitle'
import {type InputRef, useRegisterOnboardingInput} from '../frame/inputRegistry'
import {StepScreen} from '../frame/StepScreen'
import {useNextStep} from '../frame/useNextStep'
import {useOnboardingStep} from '../frame/useOnboardingStep'
import {withOnboardingStepGuard} from '../frame/withOnboardingStepGuard'
import {confirmedAnswers} from '../state/confirmedAnswers'
import {parseEmailInput} from '../state/form'
import {useOnboardingStore} from '../state/onboardingStore'
import {resolveOnboardingSubtitle} from '../state/subtitle'
import {useOnboardingAuth} from '../useOnboardingAuth'

export const EmailScreen = withOnboardingStepGuard('email', EmailScreenContent)

function EmailScreenContent() {
  const {t} = useTranslation()
  const comesFromIntro = useComesFromIntro()
  const {state} = useOnboardingAuth()
  const email = useOnboardingStore(form => form.email)
  const setEmail = useOnboardingStore(form => form.setEmail)
  const isHeaderVisible = useOnboardingStore(form => form.chromeStep === 'email')
  const hasFooter = useOnboardingStore(form => form.footerStep === 'email')
  const input = useRef<TextInputInstance>(null)
  const {error, setError, proceed} = useEmailCheck()

  useOnboardingStep('email', true)
  useRegisterOnboardingInput('email', input)
  useEmailFocus(input, comesFromIntro)
  useNoWayBack()

  return (
    <StepScreen fadesIn={comesFromIntro}>
      <OnboardingStepHeader
        visible={isHeaderVisible}
        rightActionLabel={t('common.login')}
        onRightActionPress={() => navigate(Routes.LOGIN)}
      />
      <OnboardingContentWrapper
        step="email"
        title={
          <OnboardingTitle
            title={t('onboarding.emailTitle')}
            {...resolveOnboardingSubtitle({
              localError: error,
              validationErrors: state.validationErrors,
              validationErrorFields: ['email'],
              defaultSubtitle: t('onboarding.emailSubtitle'),
              translate: t,
            })}
          />
        }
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
      </OnboardingContentWrapper>
      {hasFooter && <OnboardingFooter onPress={proceed} />}
    </StepScreen>
  )
}

/** Known addresses go on to the login, new ones to the sign-up. */
function useEmailCheck() {
  const {t} = useTranslation()
  const {actions} = useOnboardingAuth()
  const goOn = useNextStep('email')
  const [error, setError] = useState<string | null>(null)
  const isChecking = useRef(false)

  async function proceed() {
    const {email} = useOnboardingStore.getState()
    // The address is taken, but by this very sign-up.
    if (signupSession.get() && confirmedAnswers.includes({registeredEmail: email})) {
      confirmedAnswers.add({email})
      return navigate(Routes.PASSWORD)
    }
    if (isChecking.current) return
    isChecking.current = true
    try {
      const {isValid, isReturningUser} = await actions.resolveEmailPath(email)
      if (useOnboardingStore.getState().email !== email) return
      if (!isValid) return setError(t('onboarding.invalidEmail'))
      if (isReturningUser) return goOn(Routes.LOGIN)
      confirmedAnswers.add({email})
      goOn(Routes.PASSWORD)
    } catch {
      setError(t('errors.pleaseTryAgain'))
    } finally {
      isChecking.current = false
    }
  }

  return {error, setError, proceed: () => void proceed()}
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
