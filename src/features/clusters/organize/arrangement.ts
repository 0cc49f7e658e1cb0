import type {ReorderMove} from '@/data/repositories/records/clusters'
import {reconcileGridItems} from './reconcileGridItems'

type WithId = {id: string}

/** A list that the user arranges while the service follows, one move after another. */
export type Arrangement<Item> = {
  /** As the service sent it last. */
  sent: readonly Item[]
  /** The same with the moves that the service has made since. */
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

/** The oldest move was made, or refused. After the last one, the service knows the whole order. */
export function withSettledMove<Item extends WithId>(
  {sent, known, moves: [move, ...moves]}: Arrangement<Item>,
  isMade: boolean,
): Arrangement<Item> {
  if (moves.length === 0) return arrangementOf(sent)
  return {sent, moves, known: isMade && move ? afterMove(known, move) : known}
}

/** While moves are on their way, the service may have an older order. */
export function withNews<Item extends WithId>(
  {known, moves}: Arrangement<Item>,
  news: readonly Item[],
): Arrangement<Item> {
  if (moves.length === 0) return arrangementOf(news)
  return {sent: news, known: reconcileGridItems(known, news), moves}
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
