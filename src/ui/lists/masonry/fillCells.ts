import type {Tile} from './columns'

/** A view that draws one tile after another. */
export type FilledCell<Item> = {key: number; tile: Tile<Item>}

/**
 * Tiles that come near the window take the cells of those that left, which costs less than new
 * cells. Those that left stay until then: they are in nobody's way, and the user may turn round.
 */
export function fillCells<Item>(
  before: readonly FilledCell<Item>[],
  tiles: readonly Tile<Item>[],
): readonly FilledCell<Item>[] {
  const waiting = new Set(tiles)
  for (const {tile} of before) waiting.delete(tile)
  if (waiting.size === 0) return before

  const staying = new Set(tiles)
  const arrivals = [...waiting].values()
  const cells = before.map(cell => {
    const tile = staying.has(cell.tile) ? undefined : arrivals.next().value
    return tile ? {key: cell.key, tile} : cell
  })
  for (const tile of arrivals) cells.push({key: newKey(cells), tile})
  return cells
}

/**
 * After a new layout, each item keeps its cell. Cells follow the order of their tiles again, which
 * keyboards and screen readers go by, unless the list has only grown: that comes while scrolling.
 */
export function rearrangeCells<Item extends {id: string}>(
  before: readonly FilledCell<Item>[],
  tiles: readonly Tile<Item>[],
): readonly FilledCell<Item>[] {
  const byId = new Map(tiles.map(tile => [tile.item.id, tile]))
  const kept = before.flatMap(({key, tile: oldTile}) => {
    const tile = byId.get(oldTile.item.id)
    return tile ? [{key, tile, isMoved: tile.index !== oldTile.index}] : []
  })
  const cells = fillCells<Item>(kept, tiles)
  if (!kept.some(({isMoved}) => isMoved)) return cells
  return [...cells].sort((one, other) => one.tile.index - other.tile.index)
}

function newKey(cells: readonly FilledCell<unknown>[]) {
  return Math.max(-1, ...cells.map(({key}) => key)) + 1
}
