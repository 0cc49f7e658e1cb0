import type {Gender} from '@/data/repositories/records/auth'
import {onSignOut} from '@/data/repositories/session/onSignOut'
import {signupSession} from '@/data/repositories/session/signupSession'
import type {TextKey} from '@/i18n/texts'
import {createStore} from '@/platform/createStore'
import {confirmedAnswers} from './confirmedAnswers'
import {
  clearOnboardingDraft,
  EMPTY_DRAFT,
  type OnboardingDraft,
  readDraft,
  saveDraft,
} from './draft'
import {EMPTY_FORM, getCanContinueForStep, type OnboardingForm, parseEmailInput} from './form'
import {
  DEFAULT_ONBOARDING_FLOW_OPTIONS,
  getOnboardingFlowPlan,
  type OnboardingFlowOptions,
  type OnboardingStep,
} from './steps'

export type OnboardingValidationError = {field: string; messageKey?: TextKey}

type OnboardingData = OnboardingDraft &
  OnboardingForm & {
    onboardingFlow: OnboardingFlowOptions
    /** What the last account operation complained about. */
    validationErrors: readonly OnboardingValidationError[]
    isSubmitting: boolean
    isSavingGender: boolean
    otpErrorMessage: string | null
    /** Whether the current step's answer will do. */
    canContinue: boolean
  }

type OnboardingActions = {
  setStep: (step: OnboardingStep) => void
  setChromeAndFooterStep: (step: OnboardingStep) => void
  setProgressStep: (step: OnboardingStep) => void
  setPhoneVerificationMode: (mode: OnboardingFlowOptions['phoneVerificationMode']) => void
  setValidationErrors: (errors: readonly OnboardingValidationError[]) => void
  setIsSubmitting: (isSubmitting: boolean) => void
  /** Moves the frame, not the stack. Null on the first step. */
  goToPreviousStep: () => OnboardingStep | null
  setEmail: (email: string) => void
  setPassword: (password: string) => void
  /** A user name that was derived from the old name goes with it. */
  setFullName: (fullName: string) => void
  setAge: (age: string) => void
  setGender: (gender: Gender) => void
  setIsSavingGender: (isSaving: boolean) => void
  setUsername: (username: string) => void
  setHasEditedUsernameManually: (hasEdited: boolean) => void
  setPhoneNumber: (phoneNumber: string) => void
  setPhoneCountryCode: (code: string | null) => void
  setVerificationCode: (code: string) => void
  setOtpErrorMessage: (message: string | null) => void
  resetAllOnboardingState: () => void
}

const INITIAL: OnboardingData = {
  ...EMPTY_FORM,
  ...EMPTY_DRAFT,
  onboardingFlow: DEFAULT_ONBOARDING_FLOW_OPTIONS,
  validationErrors: [],
  isSubmitting: false,
  isSavingGender: false,
  otpErrorMessage: null,
  canContinue: false,
}

/** Everything that the screens of the sign-up share; the draft in it outlives a restart. */
export const useOnboardingStore = createStore<OnboardingData & OnboardingActions>(
  ({getState, setState, subscribe}) => {
    subscribe(() => saveDraft(getState()))

    /** Takes a new answer, forgives the old one and judges anew. */
    function answer(change: Partial<OnboardingData>) {
      setState(state => ({
        ...change,
        validationErrors: [],
        canContinue: getCanContinueForStep(state.step, {...state, ...change}),
      }))
    }

    return {
      ...restore(),

      setStep: step => setState(form => ({step, canContinue: getCanContinueForStep(step, form)})),
      setChromeAndFooterStep: step => setState({chromeStep: step, footerStep: step}),
      setProgressStep: progressStep => setState({progressStep}),
      setPhoneVerificationMode: phoneVerificationMode =>
        setState({onboardingFlow: {phoneVerificationMode}}),
      setValidationErrors: validationErrors => setState({validationErrors}),
      setIsSubmitting: isSubmitting => setState({isSubmitting}),

      goToPreviousStep() {
        const {onboardingFlow, step} = getState()
        const {steps, indexOf} = getOnboardingFlowPlan(onboardingFlow)
        const previous = steps[indexOf(step) - 1]
        if (!previous) return null

        setState(form => ({
          step: previous,
          chromeStep: previous,
          footerStep: previous,
          canContinue: getCanContinueForStep(previous, form),
        }))
        requestAnimationFrame(() =>
          setState({progressStep: previous === 'confirmPhoneNumber' ? 'phoneNumber' : previous}),
        )
        return previous
      },

      setEmail: email => answer({email: parseEmailInput(email)}),
      setPassword: password => answer({password}),
      setFullName(fullName) {
        const {fullName: oldName, username, hasEditedUsernameManually} = getState()
        const [oldFirstName] = oldName.trim().toLowerCase().split(/\s+/)
        const isDerived = !hasEditedUsernameManually || username.trim() === oldFirstName
        answer({fullName, ...(isDerived && {username: '', hasEditedUsernameManually: false})})
      },
      setAge: age => answer({age}),
      setGender: gender => answer({gender}),
      setIsSavingGender: isSavingGender => setState({isSavingGender}),
      setUsername: username => answer({username}),
      setHasEditedUsernameManually: hasEdited => setState({hasEditedUsernameManually: hasEdited}),
      setPhoneNumber: phoneNumber => answer({phoneNumber, otpErrorMessage: null}),
      setPhoneCountryCode: phoneCountryCode => answer({phoneCountryCode, otpErrorMessage: null}),
      setVerificationCode: verificationCode => answer({verificationCode, otpErrorMessage: null}),
      setOtpErrorMessage: otpErrorMessage => setState({otpErrorMessage}),

      resetAllOnboardingState() {
        clearOnboardingDraft()
        confirmedAnswers.clear()
        signupSession.clear()
        setState(INITIAL)
      },
    }
  },
)

// The next person on this phone finds no trace of the last one's answers.
onSignOut(() => useOnboardingStore.getState().resetAllOnboardingState())

function restore(): OnboardingData {
  const state = {...INITIAL, ...readDraft()}
  return {...state, canContinue: getCanContinueForStep(state.step, state)}
}
