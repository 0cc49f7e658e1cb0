/** An object as the service sends it, or as screens get it. */
export type Answer = Readonly<Record<string, unknown>>

export function isRecord(value: unknown): value is Answer {
  return typeof value === 'object' && value !== null && !Array.isArray(value)
}
