import type {ElementTileItem} from '../records/elements'
import {type ElementTileAnswer, mapElementTile} from './elements'
import {mapReadable} from './mapReadable'
import type {Maybe} from './maybe'

const tiles = new WeakMap<ElementTileAnswer, ElementTileItem>()

/** The same record for the same answer: when a page is added, the tiles before it need no drawing. */
export function toElementTile(answer: ElementTileAnswer): ElementTileItem {
  const known = tiles.get(answer)
  if (known) return known
  const tile = mapElementTile(answer)
  tiles.set(answer, tile)
  return tile
}

export function toElementTiles(answers: readonly Maybe<ElementTileAnswer>[]): ElementTileItem[] {
  return mapReadable(answers, answer => answer && toElementTile(answer))
}
