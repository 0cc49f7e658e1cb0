import type {ApiError} from '@/data/client/apiError'

export const LOGIN_ERROR_MESSAGE_KEYS = {
  accountSuspended: 'auth.accountSuspended',
  invalidCredentials: 'auth.loginFailed',
  requestFailed: 'auth.unableToSignIn',
  sessionPersistenceFailed: 'auth.unableToSignInSession',
} as const
export type LoginErrorClass = keyof typeof LOGIN_ERROR_MESSAGE_KEYS

export function classifyLoginError(error: ApiError | null | undefined): LoginErrorClass {
  if (!error) return 'requestFailed'
  const refusals = error.graphQLErrors.map(({extensions}) => extensions ?? {})
  if (refusals.some(({detail}) => detail === 'ACCOUNT_SUSPENDED')) return 'accountSuspended'

  const codes = refusals.map(({code}) => code).filter(code => typeof code === 'string')
  if (codes.some(code => code === 'AUTHENTICATION' || code === 'UNAUTHENTICATED')) {
    return 'invalidCredentials'
  }
  return codes.length === 0 && error.status === 401 ? 'invalidCredentials' : 'requestFailed'
}
