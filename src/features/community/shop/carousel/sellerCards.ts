export const SELLER_CARD_RADIUS = 20
/** On both sides of the name. */
export const SELLER_CARD_NAME_INSET = 24

export function sellerCardKey(pageKey: string, sellerId: string, index: number): string {
  return `${pageKey}:${sellerId}:${index}`
}
