import type {Answer} from './answer'

/** Leaves out what lists hold nothing for; whatever has no such holes stays the same object. */
export function withoutHoles<Value>(value: Value): Value
export function withoutHoles(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value
  return Array.isArray(value) ? withoutEmptyItems(value) : withWholeFields(value as Answer)
}

function withoutEmptyItems(list: readonly unknown[]): readonly unknown[] {
  const items = list.filter(item => item !== null && item !== undefined).map(withoutHoles)
  const isSame = items.length === list.length && items.every((item, i) => item === list[i])
  return isSame ? list : items
}

function withWholeFields(fields: Answer): Answer {
  let copy: Record<string, unknown> | undefined
  for (const name in fields) {
    const whole = withoutHoles(fields[name])
    if (whole === fields[name]) continue
    copy ??= {...fields}
    copy[name] = whole
  }
  return copy ?? fields
}
