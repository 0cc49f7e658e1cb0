import {ApiError, toApiError} from '@/data/client/apiError'
import {gql, mutateOnce, notSupported} from '@/data/client/requests'
import {
  GetUsernameStatusDocument,
  IsEmailTakenDocument,
  IsValidEmailDocument,
  LogoutDocument,
  RequestPasswordResetDocument,
  SuggestUsernamesDocument,
} from '@/data/operations/auth'
import {
  SelectTopicsDocument,
  SetAgeDocument,
  SetGenderDocument,
  TopicCategoriesDocument,
} from '@/data/operations/onboarding'
import type {TextKey} from '@/i18n/texts'
import type {AuthRepository} from '../contracts/AuthRepository'
import {LOGIN_ERROR_MESSAGE_KEYS, classifyLoginError} from '../loginErrors'
import {
  mapSuggestedUsernames,
  mapTopicCategories,
  mapUsernameStatus,
  requestPasswordResetVariables,
  selectTopicsVariables,
  setAgeVariables,
  setGenderVariables,
  signupProfileVariables,
  suggestUsernamesVariables,
  topicCategoriesVariables,
} from '../mappers/auth'
import type {
  AuthStepResult,
  Gender,
  LoginCredentials,
  PhoneCodeResult,
  SignupForm,
} from '../records/auth'
import {currentUserId, requireUserId} from '../session/sessionStore'
import {updateProfile} from './ApiAccountRepository'
import {requireSuccess} from './outcome'
import {logIn} from './passwords'
import {
  WrongPasswordError,
  ensureRegistered,
  forgetRegistration,
  hasUsername,
  mayBeRegistered,
  takeUsername,
} from './registration'

export class ApiAuthRepository implements AuthRepository {
  async logout() {
    const {auth} = await gql(LogoutDocument)
    requireSuccess(auth?.logout, 'logout')
  }

  async resolveEmailPath(text: string) {
    const email = text.trim()
    const [{isValidEmail}, {isEmailTaken}] = await Promise.all([
      gql(IsValidEmailDocument, {input: email}),
      gql(IsEmailTakenDocument, {email}),
    ])
    return {isValid: isValidEmail, isReturningUser: isEmailTaken && !mayBeRegistered(email)}
  }

  async createIncompleteSignupSession(email: string, password: string): Promise<AuthStepResult> {
    try {
      await ensureRegistered(email, password)
      return {ok: true}
    } catch (error) {
      return {ok: false, field: 'password', messageKey: signupMessageKey(error)}
    }
  }

  async submitSignup(form: SignupForm): Promise<AuthStepResult> {
    const userId = currentUserId()
    if (!userId) return {ok: false, field: 'username', messageKey: 'common.pleaseTryAgain'}
    try {
      await updateProfile(signupProfileVariables(userId, form))
      await takeUsername(userId, form.username)
      return {ok: true}
    } catch (error) {
      return {ok: false, field: 'username', messageKey: signupMessageKey(toApiError(error))}
    }
  }

  async login(credentials: LoginCredentials): Promise<AuthStepResult> {
    try {
      await logIn(credentials)
      forgetRegistration()
      return {ok: true}
    } catch (error) {
      const reason = classifyLoginError(error instanceof ApiError ? error : null)
      return {ok: false, messageKey: LOGIN_ERROR_MESSAGE_KEYS[reason]}
    }
  }

  async requestPasswordReset(emailOrUsername: string) {
    try {
      const variables = requestPasswordResetVariables(emailOrUsername)
      const {auth} = await gql(RequestPasswordResetDocument, variables)
      return auth?.requestPasswordReset?.success === true
    } catch {
      return false
    }
  }

  async getUsernameStatus(username: string) {
    const status = mapUsernameStatus(await gql(GetUsernameStatusDocument, {username}))
    return status === 'unavailable' && (await hasUsername(username)) ? 'available' : status
  }

  async suggestUsernames(fullName: string) {
    const variables = suggestUsernamesVariables(fullName)
    return mapSuggestedUsernames(await gql(SuggestUsernamesDocument, variables))
  }

  async saveOnboardingAge(age: string | number) {
    const {user} = await mutateOnce(SetAgeDocument, setAgeVariables(requireUserId(), age))
    requireSuccess(user?.setAge, 'setAge')
    return true as const
  }

  async saveOnboardingGender(gender: Gender) {
    const {user} = await mutateOnce(SetGenderDocument, setGenderVariables(requireUserId(), gender))
    requireSuccess(user?.setGender, 'setGender')
    return true as const
  }

  async sendPhoneVerificationCode(_phoneNumber: string): Promise<PhoneCodeResult> {
    return notSupported('手机验证码（参考版 Firebase 短信）')
  }

  async verifyPhoneCode(_code: string): Promise<boolean> {
    return notSupported('手机验证码校验（参考版 Firebase）')
  }

  async getOnboardingTopics() {
    return mapTopicCategories(await gql(TopicCategoriesDocument, topicCategoriesVariables()))
  }

  async submitSelectedTopics(clusterIds: string[]) {
    const variables = selectTopicsVariables(requireUserId(), clusterIds)
    const {user} = await gql(SelectTopicsDocument, variables)
    requireSuccess(user?.selectTopics, 'selectTopics')
    // Until here, users can go back and change their password.
    forgetRegistration()
    return true as const
  }
}

function signupMessageKey(error: unknown): TextKey {
  if (error instanceof WrongPasswordError) return LOGIN_ERROR_MESSAGE_KEYS.invalidCredentials
  return error instanceof ApiError ? 'onboarding.signupFailed' : 'common.pleaseTryAgain'
}
