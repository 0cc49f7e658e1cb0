/** The number of the cell that each tile is drawn in, by the item's id. */
export type Slots = ReadonlyMap<string, number>

/** Tiles that come into the window take the cells of those that left: cheaper than new cells. */
export function assignSlots(before: Slots, ids: readonly string[]): Slots {
  if (ids.length === before.size && ids.every(id => before.has(id))) return before

  const taken = new Set(ids.map(id => before.get(id)))
  let free = 0
  function takeFreeSlot() {
    while (taken.has(free)) free++
    return free++
  }
  return new Map(ids.map(id => [id, before.get(id) ?? takeFreeSlot()]))
}
