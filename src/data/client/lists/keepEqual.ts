/** The old items wherever the new ones say the same, so that their tiles need not be drawn again. */
export function keepEqual<Item>(
  items: readonly Item[],
  oldItems: readonly Item[],
  getKey: (item: Item) => string | undefined,
): readonly Item[] {
  // Mostly a page was added and the rest is as it was.
  if (oldItems.every((item, index) => item === items[index])) {
    return items.length === oldItems.length ? oldItems : items
  }
  const oldItemOf = new Map(oldItems.map(item => [getKey(item), item]))
  const kept = items.map(item => {
    const oldItem = oldItemOf.get(getKey(item))
    return oldItem !== undefined && areEqual(oldItem, item) ? oldItem : item
  })
  const isSameList =
    kept.length === oldItems.length && kept.every((item, index) => item === oldItems[index])
  return isSameList ? oldItems : kept
}

/** For values as they come out of JSON. */
function areEqual(value: unknown, other: unknown): boolean {
  if (value === other) return true
  if (!isObject(value) || !isObject(other)) return false
  const names = Object.keys(value)
  return (
    names.length === Object.keys(other).length &&
    names.every(name => areEqual(value[name], other[name]))
  )
}

function isObject(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null
}
