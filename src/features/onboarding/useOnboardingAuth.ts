import type {AuthStepResult} from '@/data/repositories/records/auth'
import {repositories} from '@/data/repositories/repositories'
import {signupSession} from '@/data/repositories/session/signupSession'
import {confirmedAnswers} from './state/confirmedAnswers'
import {useOnboardingStore} from './state/onboardingStore'

/** The account operations of sign-up and login; the titles of the steps tell how they went. */
export function useOnboardingAuth() {
  const validationErrors = useOnboardingStore(state => state.validationErrors)
  const canContinue = useOnboardingStore(state => state.canContinue)
  const isSubmitting = useOnboardingStore(state => state.isSubmitting)
  const otpErrorMessage = useOnboardingStore(state => state.otpErrorMessage)
  return {state: {validationErrors, canContinue, isSubmitting, otpErrorMessage}, actions}
}

const actions = {
  resolveEmailPath: (email: string) => repositories.auth.resolveEmailPath(email.trim()),

  async createIncompleteSignupSession(): Promise<AuthStepResult> {
    const {email, password} = useOnboardingStore.getState()
    const isNewAccount = !signupSession.get()
    const result = await submit('password', () =>
      repositories.auth.createIncompleteSignupSession(email, password),
    )
    if (result.ok && isNewAccount) confirmedAnswers.add({registeredEmail: email})
    return result
  },

  async submitSignup(): Promise<AuthStepResult> {
    const {email, password, fullName, age, gender, username} = useOnboardingStore.getState()
    const form = {email, password, fullName, age, gender, username}
    // Back from the interests, the service has it all, and would call the user name taken.
    if (confirmedAnswers.includes({registeredEmail: email, fullName, username})) return {ok: true}
    const result = await submit('username', () => repositories.auth.submitSignup(form))
    if (result.ok) confirmedAnswers.add({registeredEmail: email, fullName, username})
    return result
  },

  login: (identifier: string, password: string) =>
    whileSubmitting(() => repositories.auth.login({identifier, password})),
}

/** Leaves a refusal where the step of that field shows it. */
async function submit(
  field: 'password' | 'username',
  send: () => Promise<AuthStepResult>,
): Promise<AuthStepResult> {
  useOnboardingStore.getState().setValidationErrors([])
  const result = await whileSubmitting(send).catch((): AuthStepResult => ({
    ok: false,
    field,
    messageKey: 'errors.pleaseTryAgain',
  }))
  if (!result.ok) {
    const error = {field: result.field ?? field, messageKey: result.messageKey}
    useOnboardingStore.getState().setValidationErrors([error])
  }
  return result
}

async function whileSubmitting<Result>(send: () => Promise<Result>): Promise<Result> {
  const {setIsSubmitting} = useOnboardingStore.getState()
  setIsSubmitting(true)
  try {
    return await send()
  } finally {
    setIsSubmitting(false)
  }
}
