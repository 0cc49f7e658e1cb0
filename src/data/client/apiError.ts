import {CombinedError} from '@urql/core'

export type ApiErrorKind =
  | 'unauthenticated'
  | 'graphql'
  | 'network'
  | 'timeout'
  | 'http'
  | 'not-supported'

export type ServiceError = {
  message: string
  path?: readonly (string | number)[]
  extensions?: Record<string, unknown>
}

/** What every call to the service throws. */
export class ApiError extends Error {
  override readonly name = 'ApiError'

  constructor(
    message: string,
    readonly kind: ApiErrorKind,
    readonly status?: number,
    readonly graphQLErrors: readonly ServiceError[] = [],
  ) {
    super(message)
  }
}

export function toApiError(error: unknown): ApiError {
  if (error instanceof ApiError) return error
  if (error instanceof CombinedError) return fromClientError(error)

  const message = (error instanceof Error && error.message) || 'Network request failed'
  return new ApiError(message, message === EMPTY_RESPONSE ? 'graphql' : 'network')
}

/** The message for an answer without data. */
export const EMPTY_RESPONSE = 'Empty response'

function fromClientError({response, graphQLErrors, networkError, message}: CombinedError) {
  const status = statusOf(response)
  const errors = graphQLErrors.map(copyServiceError)
  const [firstError] = errors

  if (status === 401 || errors.some(error => error.extensions?.code === 'UNAUTHENTICATED')) {
    return new ApiError('Unauthenticated', 'unauthenticated', status, errors)
  }
  if (firstError) return new ApiError(firstError.message, 'graphql', status, errors)
  if (networkError?.name === 'TimeoutError') {
    return new ApiError(networkError.message, 'timeout', status)
  }
  if (networkError && status !== undefined && (status < 200 || status > 299)) {
    return new ApiError(`HTTP ${status}`, 'http', status)
  }
  const reason = networkError ? networkError.message : message
  return new ApiError(reason || 'Network request failed', 'network', status)
}

function copyServiceError({message, path, extensions}: CombinedError['graphQLErrors'][number]) {
  return {message, path: path && [...path], extensions}
}

export function statusOf(response: unknown): number | undefined {
  const isResponse = typeof response === 'object' && response !== null && 'status' in response
  return isResponse && typeof response.status === 'number' ? response.status : undefined
}
