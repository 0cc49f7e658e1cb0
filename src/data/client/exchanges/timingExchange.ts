import {getOperationName, type Exchange, type OperationResult} from '@urql/core'
import {pipe, tap} from 'wonka'
import {LOGS_TIMING} from '@/platform/config'

const loadedAt = Date.now()

/** For developers: writes when each operation began and ended. */
export const timingExchange: Exchange = ({forward}) => {
  if (!LOGS_TIMING) return forward
  const startTimes = new Map<number, number>()

  return operations =>
    pipe(
      operations,
      tap(({kind, key}) => {
        if (kind === 'query' || kind === 'mutation') startTimes.set(key, Date.now())
      }),
      forward,
      tap(result => {
        const start = startTimes.get(result.operation.key)
        if (start === undefined) return
        startTimes.delete(result.operation.key)
        console.log(describe(result, start, Date.now()))
      }),
    )
}

function describe({operation, error}: OperationResult, start: number, end: number): string {
  const name = getOperationName(operation.query) ?? '(匿名)'
  const times = `+${start - loadedAt} → +${end - loadedAt}（${end - start}ms）`
  const failure = error
    ? ` 错误 ${error.message.slice(0, 60)}${describeVariables(operation.variables)}`
    : ''
  return `[timing] ${times}${name} [${operation.kind}]${failure}`
}

export function describeVariables(variables: unknown): string {
  const text = JSON.stringify(variables)
  const holdsCredentials = /password|token|secret/i.test(text)
  return holdsCredentials ? '' : ` 变量 ${text.slice(0, 200)}`
}
