/**
 * Android's editor writes some rare characters 65,536 places too low in its HTML, though not in its plain
 * text: 𠮷, and what makes a black flag that of Wales, came out as ones that no font has.
 */
export function withRareCharacters(html: string, text: string): string {
  return html.replace(/&#(\d+);/g, (reference, digits: string) => {
    const code = Number(digits)
    const isTooLow = code > 0xffff && text.includes(String.fromCodePoint(code + 0x10000))
    return isTooLow ? `&#${code + 0x10000};` : reference
  })
}
