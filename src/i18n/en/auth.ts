export const auth = {
  loginFailed: 'Invalid email or password. Please try again.',
  accountSuspended: 'Your account has been suspended for violating our Terms of Service.',
  unableToSignIn: 'Unable to sign in right now. Please try again.',
  unableToSignInSession: 'Unable to sign you in. Please try again.',
  sessionExpired: 'Your session has expired. Please log in again.',
}
