import {makeErrorResult, type Exchange, type Operation, type OperationResult} from '@urql/core'
import {filter, make, merge, mergeMap, pipe, share, takeUntil} from 'wonka'
import type {MockScenario} from '@/platform/config'
import {isRecord} from '@/platform/isRecord'
import type {ResolverTable} from './graphql/resolvers'
import type {Variables} from './paging'
import {getOperationDefinition, projectResult, type PossibleTypes} from './projection'
import {MockScenarioError, SLOW_EXTRA_MS} from './scenarios'

type MockExchangeOptions = {
  resolvers: ResolverTable
  scenario: MockScenario
  possibleTypes: PossibleTypes
  /** Operations that answer as usual under every scenario. */
  scenarioExempt?: ReadonlySet<string>
}

/** Answers every query and mutation inside the app, in the exact form of the service. */
export function mockExchange(options: MockExchangeOptions): Exchange {
  const answer = (operation: Operation) =>
    make<OperationResult>(observer => {
      const timer = setTimeout(
        () => {
          observer.next(respond(operation, options))
          observer.complete()
        },
        delayOf(operation, options),
      )
      return () => clearTimeout(timer)
    })

  return ({forward}) =>
    operations$ => {
      const shared$ = pipe(operations$, share)
      const teardownOf = ({key}: Operation) =>
        pipe(
          shared$,
          filter(operation => operation.kind === 'teardown' && operation.key === key),
        )
      const answers$ = pipe(
        shared$,
        filter(isAnsweredHere),
        mergeMap(operation => pipe(answer(operation), takeUntil(teardownOf(operation)))),
      )
      const forwarded$ = pipe(
        shared$,
        filter(operation => !isAnsweredHere(operation)),
        forward,
      )
      return merge([answers$, forwarded$])
    }
}

function isAnsweredHere({kind}: Operation) {
  return kind === 'query' || kind === 'mutation'
}

function nameOf({query}: Operation) {
  return getOperationDefinition(query)?.name?.value
}

function delayOf(operation: Operation, options: MockExchangeOptions): number {
  const name = nameOf(operation)
  const latencyMs = name === undefined ? 0 : (options.resolvers[name]?.latencyMs ?? 0)
  return latencyMs + (scenarioFor(name, options) === 'slow' ? SLOW_EXTRA_MS : 0)
}

function scenarioFor(name: string | undefined, {scenario, scenarioExempt}: MockExchangeOptions) {
  return name !== undefined && scenarioExempt?.has(name) ? 'default' : scenario
}

function respond(operation: Operation, options: MockExchangeOptions): OperationResult {
  try {
    const data = answerOf(operation, options)
    return {operation, data, error: undefined, extensions: undefined, stale: false, hasNext: false}
  } catch (error) {
    return makeErrorResult(operation, error instanceof Error ? error : new Error(String(error)))
  }
}

function answerOf(operation: Operation, options: MockExchangeOptions) {
  const name = nameOf(operation) ?? '(anonymous)'
  const resolver = options.resolvers[name]
  if (!resolver) {
    throw new Error(`[mock] 没有 ${name} 的 resolver（src/data/mock/graphql/resolvers）`)
  }
  const scenario = scenarioFor(name, options)
  if (scenario === 'error') throw new MockScenarioError('graphql', name)

  const variables: Variables = operation.variables ?? {}
  const value = resolver.resolve(variables)
  const isEmptied = scenario === 'empty' && operation.kind === 'query'
  return projectResult(
    operation.query,
    isEmptied ? emptyRootLists(value) : value,
    variables,
    options.possibleTypes,
  )
}

function emptyRootLists(value: Record<string, unknown>) {
  return Object.fromEntries(
    Object.entries(value).map(([field, content]) => [field, withoutItems(content)]),
  )
}

function withoutItems(content: unknown): unknown {
  if (Array.isArray(content)) return []
  if (!isRecord(content)) return content
  if (Array.isArray(content.results)) return {...content, results: []}
  if (!Array.isArray(content.items)) return content
  const meta = isRecord(content.meta)
    ? {meta: {...content.meta, count: 0, nextPageCursor: null}}
    : {}
  return {...content, items: [], ...meta}
}
