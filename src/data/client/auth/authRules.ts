import {getOperationName as nameInDocument, makeOperation} from '@urql/core'
import type {CombinedError, Operation} from '@urql/core'
import {statusOf} from '../apiError'

export type AuthState = {token: string} | undefined

/** They sign users in and out, so they neither wait for a token nor renew one. */
const AUTH_OPERATION_NAMES = new Set<string | undefined>([
  'Login',
  'Logout',
  'MinimalAppVersion',
  'Onboard',
  'RefreshAccessToken',
  'Register',
])

export function getOperationName(operation: Operation): string | undefined {
  return nameInDocument(operation.query)
}

function isAuthOperation(operation: Operation): boolean {
  return AUTH_OPERATION_NAMES.has(getOperationName(operation))
}

export function toAuthState(token: string | null): AuthState {
  return token ? {token} : undefined
}

export function addAuthToOperation(operation: Operation, auth: AuthState): Operation {
  const headers = headersOf(operation)
  // A repeated operation still carries the token of its first attempt.
  if (auth) headers.set('Authorization', `Bearer ${auth.token}`)
  else headers.delete('Authorization')
  return makeOperation(operation.kind, operation, {
    fetchOptions: {...fetchOptionsOf(operation), headers: Object.fromEntries(headers)},
  })
}

export function tokenSentWith(operation: Operation): string | undefined {
  return headersOf(operation).get('Authorization')?.replace('Bearer ', '')
}

function headersOf(operation: Operation): Headers {
  return new Headers(fetchOptionsOf(operation)?.headers)
}

function fetchOptionsOf({context}: Operation): RequestInit | undefined {
  const {fetchOptions} = context
  return typeof fetchOptions === 'function' ? fetchOptions() : fetchOptions
}

export function willAuthError(operation: Operation, auth: AuthState): boolean {
  return !auth && !isAuthOperation(operation)
}

export function didAuthError(error: CombinedError, operation: Operation): boolean {
  if (isAuthOperation(operation)) return false
  const status = statusOf(error.response)
  return (
    status === 401 ||
    status === 403 ||
    error.graphQLErrors.some(
      ({extensions}) =>
        extensions?.code === 'UNAUTHENTICATED' || extensions?.code === 'AUTHENTICATION',
    )
  )
}
