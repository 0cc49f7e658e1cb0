import type {Variables} from '../paging'

/** Answers one operation with plain values under the schema's field names. */
export type MockResolver = {
  latencyMs: number
  resolve: (variables: Variables) => Record<string, unknown>
}

export type ResolverTable = Record<string, MockResolver>

export function answeredAfter(
  latencyMs: number,
  answers: Record<string, MockResolver['resolve']>,
): ResolverTable {
  return Object.fromEntries(
    Object.entries(answers).map(([name, resolve]) => [name, {latencyMs, resolve}]),
  )
}
