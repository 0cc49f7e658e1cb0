const GOLDEN_RATIO = (1 + Math.sqrt(5)) / 2

/** Between the cards of the row, and at both of its ends. */
export const COMMUNITY_CARD_ROW_INSET = 12
export const CREATE_CARD_WIDTH = 44
/** Half a card shows that the row goes on. */
const CARDS_ACROSS = 2.5

export function communityCardWidth(screenWidth: number): number {
  const gaps = (1 + CARDS_ACROSS) * COMMUNITY_CARD_ROW_INSET
  return (screenWidth - CREATE_CARD_WIDTH - gaps) / CARDS_ACROSS
}

export function communityCardHeight(width: number): number {
  return width / GOLDEN_RATIO
}

/** Of the bar below the cover. */
export function nameBarHeight(cardHeight: number): number {
  return cardHeight / GOLDEN_RATIO ** 2
}
