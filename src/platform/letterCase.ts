/**
 * For searches, in which capitals make no difference. Every letter keeps its place: alone, the
 * Turkish İ would turn into two.
 */
export function inSmallLetters(text: string): string {
  return text.replace(/[İı]/g, 'i').toLowerCase()
}

export function includesInAnyCase(text: string, wanted: string): boolean {
  return inSmallLetters(text).includes(inSmallLetters(wanted))
}
