/**
 * Android's editor writes the rarer Chinese characters 65,536 places too low in its HTML, though not in
 * its plain text: out of 𠮷 came one that no font has.
 */
export function withRareCharacters(html: string, text: string): string {
  return html.replace(/&#(\d+);/g, (reference, digits: string) => {
    const code = Number(digits)
    const isTooLow = code >> 16 === 1 && text.includes(String.fromCodePoint(code + 0x10000))
    return isTooLow ? `&#${code + 0x10000};` : reference
  })
}
