import {recordOf} from '../paging'
import {MOCK_CHANGES} from './changes'
import {MOCK_RESOLVERS} from './operationDomains'
import type {MockResolver, ResolverTable} from './resolvers'

/** Every answer of the mock world, with what it leaves behind. */
export const MOCK_ANSWERS: ResolverTable = Object.fromEntries(
  Object.entries(MOCK_RESOLVERS).map(([name, resolver]) => [name, withChange(name, resolver)]),
)

function withChange(name: string, {latencyMs, resolve}: MockResolver): MockResolver {
  const change = MOCK_CHANGES[name]
  if (!change) return {latencyMs, resolve}
  return {
    latencyMs,
    resolve(variables) {
      const answer = resolve(variables)
      change(recordOf(variables.input ?? variables), answer)
      return answer
    },
  }
}
