/** Scheme and authority; a text that is no web address is returned whole. */
export function originOf(url: string): string {
  return /^https?:\/\/[^/?#]*/i.exec(url)?.[0] ?? url
}

/** Only where the address parts end: another host may merely begin with the same letters. */
export function replacePrefix(text: string, from: string, to: string): string {
  if (!text.startsWith(from)) return text
  const rest = text.slice(from.length)
  return rest === '' || /^[/?#]/.test(rest) ? to + rest : text
}

/** Applies `replacePrefix` to every text inside; what holds none to change stays the same object. */
export function rewriteDeep<Value>(value: Value, from: string, to: string): Value
export function rewriteDeep(value: unknown, from: string, to: string): unknown {
  if (from === to) return value
  if (typeof value === 'string') return replacePrefix(value, from, to)
  if (Array.isArray(value)) return rewriteList(value, from, to)
  if (isPlainObject(value)) return rewriteFields(value, from, to)
  return value
}

function rewriteList(list: unknown[], from: string, to: string): unknown[] {
  const rewritten = list.map(item => rewriteDeep(item, from, to))
  return rewritten.some((item, index) => item !== list[index]) ? rewritten : list
}

function rewriteFields(fields: Record<string, unknown>, from: string, to: string) {
  let copy: Record<string, unknown> | undefined
  for (const [name, value] of Object.entries(fields)) {
    const rewritten = rewriteDeep(value, from, to)
    if (rewritten !== value) {
      copy ??= {...fields}
      copy[name] = rewritten
    }
  }
  return copy ?? fields
}

function isPlainObject(value: unknown): value is Record<string, unknown> {
  if (typeof value !== 'object' || value === null) return false
  const prototype: unknown = Object.getPrototypeOf(value)
  return prototype === Object.prototype || prototype === null
}
