const ROOT_FONT_SIZE = 16

/** How large texts are drawn: as the browser's settings say, or as "?text=2" in the address. */
export const textSize = askedSize() || browserSize()

function askedSize(): number {
  return Number(new URLSearchParams(globalThis.location?.search).get('text'))
}

function browserSize(): number {
  return Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / ROOT_FONT_SIZE
}
