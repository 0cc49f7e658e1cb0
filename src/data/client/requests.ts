import type {AnyVariables, OperationResult, RequestPolicy} from '@urql/core'
import type {TypedDocument} from '@/data/operations/document'
import {ApiError, EMPTY_RESPONSE, toApiError} from './apiError'
import {tokenStore} from './auth/tokenStore'
import {getGraphQLClient} from './graphqlClient'

/** May be left out if the document asks for none. */
type VariablesArgument<Variables> =
  Record<string, never> extends Variables ? [variables?: Variables] : [variables: Variables]

/** Asks the service, or changes something there; every failure is an `ApiError`. */
export async function gql<Result, Variables extends AnyVariables>(
  document: TypedDocument<Result, Variables>,
  ...[variables]: VariablesArgument<Variables>
): Promise<Result> {
  try {
    await withinSession(tokenStore.whenReady())
    const send = isMutationDocument(document.text) ? mutateOnce : queryOnce
    return await send(document, (variables ?? {}) as Variables)
  } catch (error) {
    throw toApiError(error)
  }
}

/** Grows with every change: an answer asked for before one may not know of it. */
let changes = 0

/** The answer of the service unless the policy allows the cache's. Throws the client's own error. */
export async function queryOnce<Result, Variables extends AnyVariables>(
  document: TypedDocument<Result, Variables>,
  variables: Variables,
  requestPolicy: RequestPolicy = 'network-only',
): Promise<Result> {
  const ask = () => {
    const question = getGraphQLClient().query(document.node, variables, {requestPolicy, changes})
    return withinSession(question.toPromise())
  }
  const changesBefore = changes
  const answer = await ask()
  // The client lets an equal question that is under way answer this one, too.
  const isOlder = (answer.operation.context.changes ?? 0) < changesBefore
  return dataOf(isOlder && requestPolicy === 'network-only' ? await ask() : answer)
}

/**
 * Throws the client's own error. Only an operation that serves several domains has to be told for which
 * one it is.
 */
export async function mutateOnce<Result, Variables extends AnyVariables>(
  document: TypedDocument<Result, Variables>,
  variables: Variables,
  domain?: string,
): Promise<Result> {
  const change = getGraphQLClient().mutation(document.node, variables, {domain})
  const answer = await withinSession(change.toPromise()).finally(() => changes++)
  return dataOf(answer)
}

/**
 * Hands on how a step went, unless its user has left meanwhile: the steps after it would go out in the
 * name of the next one.
 */
export function withinSession<Outcome>(step: Promise<Outcome>): Promise<Outcome> {
  // Each session has a client of its own.
  const client = getGraphQLClient()
  return step.finally(() => {
    if (client !== getGraphQLClient()) {
      throw new ApiError('The session has ended', 'unauthenticated')
    }
  })
}

/** For what the service has no operation for. */
export function notSupported(label: string): never {
  throw new ApiError(`${label}：参考版不走 GraphQL，API 数据源未实现`, 'not-supported')
}

function isMutationDocument(text: string): boolean {
  return /^\s*mutation\b/.test(text)
}

function dataOf<Result>({data, error}: OperationResult<Result>): Result {
  if (error) throw error
  if (data === undefined || data === null) throw new Error(EMPTY_RESPONSE)
  return data
}
