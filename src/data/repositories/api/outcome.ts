import {ApiError, toApiError} from '@/data/client/apiError'
import type {Maybe} from '../mappers/maybe'

/** The service can refuse in an answer without errors: that is a failure all the same. */
export function requireSuccess(outcome: Maybe<{success?: Maybe<boolean>}>, change: string) {
  if (outcome?.success !== true) throw new ApiError(`${change} failed`, 'graphql')
}

/** For changes that are answered with a plain yes or no, or not at all. */
export function requireNoRefusal(outcome: Maybe<boolean>, change: string) {
  if (outcome === false) throw new ApiError(`${change} failed`, 'graphql')
}

/** What the service no longer has comes back as null. */
export function requireFound<Value>(value: Maybe<Value>, what: string): Value {
  if (value != null) return value
  const message = `${what} not found`
  throw new ApiError(message, 'graphql', undefined, [{message, extensions: {code: 'NOT_FOUND'}}])
}

/** The service may have done what it was asked for. */
export function isUnanswered(error: unknown): boolean {
  return ['network', 'timeout', 'http'].includes(toApiError(error).kind)
}
