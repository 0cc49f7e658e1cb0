import type {ReorderMove} from '@/data/repositories/records/clusters'
import {reconcileGridItems} from './reconcileGridItems'

type WithId = {id: string}

/** A list that the user arranges while the service follows, one move after another. */
export type Arrangement<Item> = {
  /** As the service sent it last. */
  sent: readonly Item[]
  /** With the moves that the service has made since. */
  known: readonly Item[]
  /** Those that it has yet to make. */
  moves: readonly ReorderMove[]
}

export function arrangementOf<Item>(sent: readonly Item[]): Arrangement<Item> {
  return {sent, known: sent, moves: []}
}

export function shownOrder<Item extends WithId>({known, moves}: Arrangement<Item>) {
  return moves.reduce(afterMove, known)
}

export function withMove<Item>(arrangement: Arrangement<Item>, move: ReorderMove) {
  return {...arrangement, moves: [...arrangement.moves, move]}
}

/** The oldest move was made, or refused. */
export function withSettledMove<Item extends WithId>(
  {known, moves: [move, ...moves], ...arrangement}: Arrangement<Item>,
  isMade: boolean,
): Arrangement<Item> {
  return {...arrangement, moves, known: isMade && move ? afterMove(known, move) : known}
}

/**
 * A list in a new order tells the truth. One that only has other items in it, say, because a page was
 * added, may not know of the moves yet.
 */
export function withNews<Item extends WithId>(
  {sent, known, moves}: Arrangement<Item>,
  news: readonly Item[],
): Arrangement<Item> {
  const isBehind = sent !== known && isInSameOrder(sent, news)
  return {sent: news, known: isBehind ? reconcileGridItems(known, news) : news, moves}
}

function afterMove<Item extends WithId>(
  items: readonly Item[],
  {elementId, insertAfterElementId}: ReorderMove,
): readonly Item[] {
  const moved = items.find(({id}) => id === elementId)
  if (!moved) return items
  const others = items.filter(item => item !== moved)
  const place = others.findIndex(({id}) => id === insertAfterElementId) + 1
  // What it was put behind has left the list since.
  if (insertAfterElementId !== null && place === 0) return items
  return [...others.slice(0, place), moved, ...others.slice(place)]
}

/** Goes by the items that both lists have. */
function isInSameOrder(one: readonly WithId[], other: readonly WithId[]): boolean {
  const idsIn = (list: readonly WithId[], otherList: readonly WithId[]) => {
    const ids = new Set(otherList.map(({id}) => id))
    return list.filter(({id}) => ids.has(id))
  }
  const others = idsIn(other, one)
  return idsIn(one, other).every(({id}, index) => id === others[index]?.id)
}
