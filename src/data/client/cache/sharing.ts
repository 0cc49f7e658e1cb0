import {isRecord} from '@/platform/isRecord'
import {Entity, isList, type Fields, type Value} from './entity'

/** The new value over the old one, which stays as it is when there is no news. */
function merge(old: Value, next: Value): Value {
  if (old === next || next === undefined) return old
  if (isList(old) && isList(next)) return saysTheSame(old, next) ? old : next
  if (!isObject(next)) return next
  // Some documents ask for an entity without its id; what they say may well be said of the same one.
  if (old instanceof Entity) return mergeFields(old.fields, next) === old.fields ? old : next
  return isObject(old) && old.__typename === next.__typename ? mergeFields(old, next) : next
}

export function mergeFields(old: Fields, next: Fields): Fields {
  let merged: Record<string, Value> | undefined
  for (const key in next) {
    const value = merge(old[key], next[key])
    if (value === old[key]) continue
    merged ??= {...old}
    merged[key] = value
  }
  return merged ?? old
}

/** Items without an id are never mixed: after a shift, old and new would speak of different things. */
function saysTheSame(old: readonly Value[], next: readonly Value[]): boolean {
  return old.length === next.length && next.every((item, i) => merge(old[i], item) === old[i])
}

/** `next`, made of the parts of `previous` wherever the two are equal. */
export function share<T>(previous: T, next: T): T
export function share(previous: unknown, next: unknown): unknown {
  if (previous === next) return previous
  if (Array.isArray(previous) && Array.isArray(next)) {
    const items = next.map((item, i) => share(previous[i], item))
    return items.length === previous.length && items.every((item, i) => item === previous[i])
      ? previous
      : items
  }
  if (!isRecord(previous) || !isRecord(next)) return next
  const shared: Record<string, unknown> = {}
  let isSame = Object.keys(previous).length === Object.keys(next).length
  for (const key in next) {
    shared[key] = share(previous[key], next[key])
    isSame &&= shared[key] === previous[key]
  }
  return isSame ? previous : shared
}

function isObject(value: Value): value is Fields {
  return typeof value === 'object' && value !== null && !isList(value) && !(value instanceof Entity)
}
