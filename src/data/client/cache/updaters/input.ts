import {isRecord} from '@/platform/isRecord'

export type Input = Readonly<Record<string, unknown>>

/** The `input` of a mutation's variables; empty when there is none. */
export function inputOf(variables: unknown): Input {
  return asRecord(asRecord(variables).input)
}

export function asRecord(value: unknown): Input {
  return isRecord(value) ? value : {}
}

export function asText(value: unknown): string | undefined {
  return typeof value === 'string' ? value : undefined
}

/** The key of the entity that a field leads to. */
export function asLink(value: unknown): string | undefined {
  return asText(asRecord(value).__ref)
}

export function asNumber(value: unknown): number | undefined {
  return typeof value === 'number' ? value : undefined
}

/** Ids come as texts or as numbers. */
export function asId(value: unknown): string | undefined {
  return typeof value === 'number' ? String(value) : asText(value) || undefined
}

export function asIds(value: unknown): string[] {
  return Array.isArray(value) ? value.flatMap(id => asId(id) ?? []) : []
}

/** Those of the fields that were given a plain value; null is one. */
export function plainValues(input: Input, names: readonly string[]): Input {
  const given = names.filter(name => {
    const value = input[name]
    return value === null || ['string', 'number', 'boolean'].includes(typeof value)
  })
  return Object.fromEntries(given.map(name => [name, input[name]]))
}
