import {mutateOnce, queryOnce} from '@/data/client/requests'
import {UpdateProfileDocument} from '@/data/operations/account'
import {
  GetUsernameStatusDocument,
  IsEmailTakenDocument,
  IsValidEmailDocument,
  LoginDocument,
  OnboardDocument,
  RegisterDocument,
  RequestPasswordResetDocument,
  SuggestUsernamesDocument,
} from '@/data/operations/auth'
import {
  SelectTopicsDocument,
  SetAgeDocument,
  SetGenderDocument,
  TopicCategoriesDocument,
} from '@/data/operations/onboarding'
import type {AuthRepository} from '@/data/repositories/contracts/AuthRepository'
import {LOGIN_ERROR_MESSAGE_KEYS} from '@/data/repositories/loginErrors'
import {
  loginVariables,
  mapSuggestedUsernames,
  mapTopicCategories,
  mapUsernameStatus,
  onboardVariables,
  registerVariables,
  requestPasswordResetVariables,
  selectTopicsVariables,
  setAgeVariables,
  setGenderVariables,
  signupProfileVariables,
  suggestUsernamesVariables,
  topicCategoriesVariables,
} from '@/data/repositories/mappers/auth'
import type {
  AuthStepResult,
  Gender,
  LoginCredentials,
  SignupForm,
} from '@/data/repositories/records/auth'
import {requireUserId} from '@/data/repositories/session/sessionStore'
import {signupSession} from '@/data/repositories/session/signupSession'
import {MOCK_AUTH} from '../graphql/auth'
import {ME} from '../people'
import {after, wait} from '../wait'

const LATENCY_MS = 350
const SMS_CODE = '908172'
const MIN_PHONE_DIGITS = 7

/** Signs everybody up and in as the one user of the mock world, and never issues tokens. */
export class MockAuthRepository implements AuthRepository {
  async logout() {
    await wait(300)
  }

  async resolveEmailPath(text: string) {
    const email = text.trim()
    const [{isValidEmail}, {isEmailTaken}] = await Promise.all([
      queryOnce(IsValidEmailDocument, {input: email}),
      queryOnce(IsEmailTakenDocument, {email}),
    ])
    return {isValid: isValidEmail, isReturningUser: isEmailTaken}
  }

  async createIncompleteSignupSession(email: string, password: string) {
    if (!signupSession.get()) {
      await mutateOnce(RegisterDocument, registerVariables(email, password))
      signupSession.set(ME.id)
    }
    return {ok: true}
  }

  async submitSignup(form: SignupForm): Promise<AuthStepResult> {
    if (MOCK_AUTH.takenUsernames.has(form.username.toLowerCase())) {
      const refusal = {field: 'username', messageKey: 'onboarding.signupFailed'} as const
      return after(LATENCY_MS, {ok: false, ...refusal})
    }
    const userId = requireUserId()
    await mutateOnce(UpdateProfileDocument, signupProfileVariables(userId, form))
    await mutateOnce(OnboardDocument, onboardVariables(userId, form.username))
    return {ok: true}
  }

  async login(credentials: LoginCredentials): Promise<AuthStepResult> {
    try {
      await mutateOnce(LoginDocument, loginVariables(credentials))
      return {ok: true}
    } catch {
      const isSuspended = credentials.password === MOCK_AUTH.suspendedPassword
      const reason = isSuspended ? 'accountSuspended' : 'invalidCredentials'
      return {ok: false, messageKey: LOGIN_ERROR_MESSAGE_KEYS[reason]}
    }
  }

  async requestPasswordReset(emailOrUsername: string) {
    try {
      const variables = requestPasswordResetVariables(emailOrUsername)
      const {auth} = await mutateOnce(RequestPasswordResetDocument, variables)
      return auth.requestPasswordReset.success
    } catch {
      return false
    }
  }

  async getUsernameStatus(username: string) {
    return mapUsernameStatus(await queryOnce(GetUsernameStatusDocument, {username}))
  }

  async suggestUsernames(fullName: string) {
    const variables = suggestUsernamesVariables(fullName)
    return mapSuggestedUsernames(await queryOnce(SuggestUsernamesDocument, variables))
  }

  async saveOnboardingAge(age: string | number) {
    await mutateOnce(SetAgeDocument, setAgeVariables(requireUserId(), age))
    return true as const
  }

  async saveOnboardingGender(gender: Gender) {
    await mutateOnce(SetGenderDocument, setGenderVariables(requireUserId(), gender))
    return true as const
  }

  async sendPhoneVerificationCode(phoneNumber: string) {
    const digits = phoneNumber.replace(/\D/g, '')
    return after(
      LATENCY_MS,
      digits.length < MIN_PHONE_DIGITS
        ? {ok: false, messageKey: 'onboarding.phone.errors.invalidPhone'}
        : {ok: true, simulatedCode: SMS_CODE},
    )
  }

  async verifyPhoneCode(code: string) {
    return after(LATENCY_MS, code.trim() === SMS_CODE)
  }

  async getOnboardingTopics() {
    return mapTopicCategories(await queryOnce(TopicCategoriesDocument, topicCategoriesVariables()))
  }

  async submitSelectedTopics(clusterIds: string[]) {
    await mutateOnce(SelectTopicsDocument, selectTopicsVariables(requireUserId(), clusterIds))
    return true as const
  }
}
