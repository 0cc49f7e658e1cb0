import {CombinedError} from '@urql/core'
import {ApiError, toApiError} from './apiError'
import {toAppError} from './appError'

const named = (name: string, message = name) => Object.assign(new Error(message), {name})
const refused = (code?: string) => ({message: 'No', extensions: {code, field: 'name', detail: 7}})
const http = (status: number) =>
  new CombinedError({networkError: new Error('x'), response: {status}})
const graphql = (code?: string, status = 200) =>
  new CombinedError({graphQLErrors: [refused(code)], response: {status}})

it.each([
  [http(401), 'unauthenticated', 'auth', false],
  [graphql('UNAUTHENTICATED'), 'unauthenticated', 'auth', false],
  [graphql('AUTHENTICATION'), 'graphql', 'auth', false],
  [graphql('FORBIDDEN', 403), 'graphql', 'forbidden', false],
  [graphql('RATE_LIMITED'), 'graphql', 'rateLimited', true],
  [graphql('SOMETHING_NEW'), 'graphql', 'server', true],
  [graphql(), 'graphql', 'server', false],
  [http(403), 'http', 'forbidden', false],
  [http(422), 'http', 'validation', false],
  [http(500), 'http', 'server', true],
  [http(503), 'http', 'maintenance', true],
  [http(200), 'network', 'network', true],
  [new CombinedError({networkError: named('TimeoutError')}), 'timeout', 'timeout', true],
  [new CombinedError({networkError: named('MockScenarioError')}), 'network', 'server', true],
])('tells apart what the client reports: %s', (error, apiKind, appKind, retryable) => {
  const apiError = toApiError(error)
  expect(apiError.kind).toBe(apiKind)
  expect(toAppError(error)).toMatchObject({kind: appKind, retryable, cause: error})
  expect(toApiError(apiError)).toBe(apiError)
})

it.each([
  [new Error('Empty response'), 'graphql', 'server', false],
  [named('AbortError'), 'network', 'network', false],
  [new ApiError('later', 'not-supported'), 'not-supported', 'notSupported', false],
  [7, 'network', 'server', false],
])('makes something of %s', (error, apiKind, appKind, retryable) => {
  expect(toApiError(error).kind).toBe(apiKind)
  expect(toAppError(error)).toMatchObject({kind: appKind, retryable, cause: error})
})

it('hands on what the service says about the input, if it is text', () => {
  const {code, field, detail} = toAppError(toApiError(graphql('BAD_USER_INPUT')))
  expect({code, field, detail}).toEqual({code: 'BAD_USER_INPUT', field: 'name', detail: undefined})
})
