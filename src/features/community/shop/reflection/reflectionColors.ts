export const REFLECTION_FALLBACK = '#000000'

/** Both colours as "#rrggbb"; what cannot be read counts as black. */
export function mixHex(from: string, to: string, share: number): string {
  'worklet'
  const part = Math.min(Math.max(share, 0), 1)
  const a = Number.parseInt(from.slice(1, 7), 16) || 0
  const b = Number.parseInt(to.slice(1, 7), 16) || 0

  let mixed = '#'
  for (const shift of [16, 8, 0]) {
    const start = (a >> shift) & 0xff
    const end = (b >> shift) & 0xff
    mixed += Math.round(start + (end - start) * part)
      .toString(16)
      .padStart(2, '0')
  }
  return mixed
}

/** Of the two sellers next to the place of the carousel, which goes round in a circle. */
export function getHeroReflectionColor(place: number, colors: readonly string[]): string {
  'worklet'
  const count = colors.length
  if (count === 0) return REFLECTION_FALLBACK
  const lower = Math.floor(place)
  const index = ((lower % count) + count) % count
  return mixHex(colors[index] ?? '', colors[(index + 1) % count] ?? '', place - lower)
}

/** Between which two pages a pager stands, and how far it is on its way. */
export function getPagerBlend(pagerX: number, pageWidth: number, pageCount: number) {
  'worklet'
  const last = Math.max(0, pageCount - 1)
  const position = pageWidth <= 0 ? 0 : Math.min(Math.max(pagerX / pageWidth, 0), last)
  const lower = Math.floor(position)
  return {lower, upper: Math.min(Math.ceil(position), last), t: position - lower}
}
