import {CombinedError} from '@urql/core'
import {ApiError, toApiError} from './apiError'

export type AppErrorKind =
  | 'network'
  | 'timeout'
  | 'auth'
  | 'forbidden'
  | 'notFound'
  | 'conflict'
  | 'validation'
  | 'rateLimited'
  | 'maintenance'
  | 'server'
  | 'notSupported'

type Particulars = {
  /** The service's own code for the failure. */
  code?: string
  /** The input field that the service blames. */
  field?: string
  detail?: string
  cause?: unknown
  retryable?: boolean
}

const RETRYABLE_KINDS: readonly AppErrorKind[] = [
  'network',
  'timeout',
  'rateLimited',
  'maintenance',
  'server',
]

/** A failure as screens see it: what kind of trouble it is, and whether trying again can help. */
export class AppError extends Error {
  override readonly name = 'AppError'
  readonly code?: string
  readonly field?: string
  readonly detail?: string
  override readonly cause?: unknown
  readonly retryable: boolean

  constructor(
    readonly kind: AppErrorKind,
    message: string,
    {code, field, detail, cause, retryable}: Particulars = {},
  ) {
    super(message)
    this.code = code
    this.field = field
    this.detail = detail
    this.cause = cause
    this.retryable = retryable ?? RETRYABLE_KINDS.includes(kind)
  }
}

export function toAppError(error: unknown): AppError {
  if (error instanceof AppError) return error
  if (error instanceof ApiError) return fromApiError(error, error)
  if (error instanceof CombinedError) return fromClientError(error)
  if (error instanceof Error) return fromOtherError(error, error)
  return new AppError('server', 'Unknown error', {cause: error, retryable: false})
}

/** Queries of the screens report the client's own error, not an `ApiError`. */
function fromClientError(error: CombinedError) {
  return error.networkError?.name === 'MockScenarioError'
    ? fromOtherError(error.networkError, error)
    : fromApiError(toApiError(error), error)
}

function fromOtherError({name, message}: Error, cause: unknown) {
  switch (name) {
    case 'TimeoutError':
      return new AppError('timeout', message, {cause})
    case 'MockScenarioError':
      return new AppError('server', message, {cause})
    case 'AbortError':
      return new AppError('network', message, {cause, retryable: false})
    default:
      return new AppError('server', message, {cause, retryable: false})
  }
}

function fromApiError({kind, message, status, graphQLErrors}: ApiError, cause: unknown) {
  const {code, field, detail} = graphQLErrors[0]?.extensions ?? {}

  switch (kind) {
    case 'network':
    case 'timeout':
      return new AppError(kind, message, {cause})
    case 'unauthenticated':
      return new AppError('auth', message, {cause, code: textOrNothing(code)})
    case 'not-supported':
      return new AppError('notSupported', message, {cause})
    case 'http':
      return new AppError(kindOfStatus(status), message, {cause})
    case 'graphql':
      return new AppError(kindOfCode(code), message, {
        cause,
        code: textOrNothing(code),
        field: textOrNothing(field),
        detail: textOrNothing(detail),
        // Without a code nobody knows whether the service would answer differently next time.
        retryable: textOrNothing(code) === undefined ? false : undefined,
      })
  }
}

const KINDS_BY_STATUS = new Map<number | undefined, AppErrorKind>([
  [400, 'validation'],
  [401, 'auth'],
  [403, 'forbidden'],
  [404, 'notFound'],
  [409, 'conflict'],
  [422, 'validation'],
  [429, 'rateLimited'],
  [503, 'maintenance'],
])

function kindOfStatus(status: number | undefined): AppErrorKind {
  return KINDS_BY_STATUS.get(status) ?? 'server'
}

const KINDS_BY_CODE = new Map<unknown, AppErrorKind>([
  ['UNAUTHENTICATED', 'auth'],
  ['AUTHENTICATION', 'auth'],
  ['FORBIDDEN', 'forbidden'],
  ['NOT_FOUND', 'notFound'],
  ['CONFLICT', 'conflict'],
  ['ALREADY_EXISTS', 'conflict'],
  ['BAD_USER_INPUT', 'validation'],
  ['VALIDATION', 'validation'],
  ['RATE_LIMITED', 'rateLimited'],
  ['MAINTENANCE', 'maintenance'],
])

function kindOfCode(code: unknown): AppErrorKind {
  return KINDS_BY_CODE.get(code) ?? 'server'
}

function textOrNothing(value: unknown): string | undefined {
  return typeof value === 'string' ? value : undefined
}
