// Limits of texts count characters: most emoji are one, though they take two places in a string.

export function codePointCount(text: string): number {
  return Array.from(text).length
}

export function firstCodePoints(text: string, count: number): string {
  return text.length <= count ? text : Array.from(text).slice(0, count).join('')
}
