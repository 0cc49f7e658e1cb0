import type {ElementTileItem} from '@/data/repositories/records/elements'

const SEED_HISTORY_LIMIT = 5

/** An element that the user has built a world around. */
export type SeedHistoryItem = {element: ElementTileItem; createdAt: number}

/** Newest first, each element once. */
export function withSeed(
  history: readonly SeedHistoryItem[],
  element: ElementTileItem,
  createdAt: number,
): SeedHistoryItem[] {
  const others = history.filter(item => item.element.id !== element.id)
  return [{element, createdAt}, ...others].slice(0, SEED_HISTORY_LIMIT)
}

export const CARD_SIZE = 40
export const CARD_OVERLAP = 6
export const STACK_PADDING = 15
const PITCH = CARD_SIZE - CARD_OVERLAP
const SLACK = 3

/** The card under a finger, from the left, on a stack in the middle of the window; null beside it. */
export function cardAt(pageX: number, cardCount: number, windowWidth: number): number | null {
  const stackWidth = 2 * STACK_PADDING + CARD_SIZE + Math.max(cardCount - 1, 0) * PITCH
  const x = pageX - (windowWidth - stackWidth) / 2 - STACK_PADDING
  if (x < SLACK || x > (cardCount - 1) * PITCH + CARD_SIZE - SLACK) return null
  return Math.min(Math.max(Math.floor((x - SLACK) / PITCH), 0), cardCount - 1)
}

/** Between -5 and 5 degrees, always the same for an element. */
export function tiltOf(elementId: string): number {
  let hash = 0
  for (let index = 0; index < elementId.length; index++) {
    hash = (Math.imul(hash, 31) + elementId.charCodeAt(index)) | 0
  }
  return Math.round((Math.abs(hash) % 1001) - 500) / 100
}
