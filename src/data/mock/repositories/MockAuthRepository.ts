import {mutateOnce} from '@/data/client/requests'
import {UpdateProfileDocument} from '@/data/operations/account'
import {LoginDocument, OnboardDocument, RegisterDocument} from '@/data/operations/auth'
import {ApiAuthRepository} from '@/data/repositories/api/ApiAuthRepository'
import {LOGIN_ERROR_MESSAGE_KEYS} from '@/data/repositories/loginErrors'
import {
  loginVariables,
  onboardVariables,
  registerVariables,
  signupProfileVariables,
} from '@/data/repositories/mappers/auth'
import type {
  AuthStepResult,
  LoginCredentials,
  PhoneCodeResult,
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
export class MockAuthRepository extends ApiAuthRepository {
  override async logout() {
    await wait(300)
  }

  override async createIncompleteSignupSession(email: string, password: string) {
    if (!signupSession.get()) {
      await mutateOnce(RegisterDocument, registerVariables(email, password))
      signupSession.set(ME.id)
    }
    return {ok: true}
  }

  override async submitSignup(form: SignupForm): Promise<AuthStepResult> {
    if (MOCK_AUTH.takenUsernames.has(form.username.toLowerCase())) {
      const refusal = {field: 'username', messageKey: 'onboarding.signupFailed'} as const
      return after(LATENCY_MS, {ok: false, ...refusal})
    }
    const userId = requireUserId()
    await mutateOnce(UpdateProfileDocument, signupProfileVariables(userId, form))
    await mutateOnce(OnboardDocument, onboardVariables(userId, form.username))
    return {ok: true}
  }

  override async login(credentials: LoginCredentials): Promise<AuthStepResult> {
    try {
      await mutateOnce(LoginDocument, loginVariables(credentials))
      return {ok: true}
    } catch {
      const isSuspended = credentials.password === MOCK_AUTH.suspendedPassword
      const reason = isSuspended ? 'accountSuspended' : 'invalidCredentials'
      return {ok: false, messageKey: LOGIN_ERROR_MESSAGE_KEYS[reason]}
    }
  }

  override async sendPhoneVerificationCode(phoneNumber: string): Promise<PhoneCodeResult> {
    const digits = phoneNumber.replace(/\D/g, '')
    return after(
      LATENCY_MS,
      digits.length < MIN_PHONE_DIGITS
        ? {ok: false, messageKey: 'onboarding.phone.errors.invalidPhone'}
        : {ok: true, simulatedCode: SMS_CODE},
    )
  }

  override async verifyPhoneCode(code: string) {
    return after(LATENCY_MS, code.trim() === SMS_CODE)
  }
}
