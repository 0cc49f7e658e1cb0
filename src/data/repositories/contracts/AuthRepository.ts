import type {
  AuthStepResult,
  EmailPathResult,
  Gender,
  LoginCredentials,
  OnboardingTopicCategory,
  PhoneCodeResult,
  SignupForm,
  UsernameStatus,
} from '../records/auth'

export type AuthRepository = {
  logout(): Promise<void>
  resolveEmailPath(email: string): Promise<EmailPathResult>
  /** Registers the account; an interrupted sign-up goes on where it stopped. Never rejects. */
  createIncompleteSignupSession(email: string, password: string): Promise<AuthStepResult>
  submitSignup(form: SignupForm): Promise<AuthStepResult>
  login(credentials: LoginCredentials): Promise<AuthStepResult>
  /** Whether the service accepted the request. Never rejects. */
  requestPasswordReset(emailOrUsername: string): Promise<boolean>
  getUsernameStatus(username: string): Promise<UsernameStatus>
  suggestUsernames(fullName: string): Promise<string[]>
  saveOnboardingAge(age: string | number): Promise<true>
  saveOnboardingGender(gender: Gender): Promise<true>
  sendPhoneVerificationCode(phoneNumber: string): Promise<PhoneCodeResult>
  verifyPhoneCode(code: string): Promise<boolean>
  getOnboardingTopics(): Promise<OnboardingTopicCategory[]>
  submitSelectedTopics(clusterIds: string[]): Promise<true>
}
