// After the BlurHash standard: its digits 2 to 5, in base 83, are the picture's average colour.

const BASE83_ALPHABET =
  '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz#$%*+,-.:;=?@[]^_{|}~'

const UNKNOWN_COLOR = '#000000'
const colors = new Map<string, string>()

/** Null for a text with other characters. */
export function decode83(text: string): number | null {
  let value = 0
  for (const character of text) {
    const digit = BASE83_ALPHABET.indexOf(character)
    if (digit < 0) return null
    value = value * 83 + digit
  }
  return value
}

/** Whether it can be drawn; browsers fail over any other text. */
export function isBlurHash(text: string): boolean {
  const size = decode83(text.slice(0, 1)) ?? 0
  const componentCount = ((size % 9) + 1) * (Math.floor(size / 9) + 1)
  return text.length === 4 + 2 * componentCount && decode83(text) !== null
}

/** The average colour as "#" and six hexadecimal digits, black when there is none to be read. */
export function getHexColorFromBlurHash(hash: string | null | undefined): string {
  if (!hash || hash.length < 6) return UNKNOWN_COLOR
  const known = colors.get(hash)
  if (known) return known
  const value = decode83(hash.slice(2, 6))
  if (value === null) return UNKNOWN_COLOR
  // Four digits can spell a little more than 24 bits.
  const color = `#${(value & 0xffffff).toString(16).padStart(6, '0')}`
  colors.set(hash, color)
  return color
}

/** The BlurHash of a single colour, written as "#" and six hexadecimal digits. */
export function encodeSolidBlurHash(color: string): string | null {
  if (!/^#[0-9a-f]{6}$/i.test(color)) return null
  const value = Number.parseInt(color.slice(1), 16)
  const digits = [83 ** 3, 83 ** 2, 83, 1].map(
    place => BASE83_ALPHABET[Math.floor(value / place) % 83],
  )
  return `00${digits.join('')}`
}

/** Whether dark text reads better on the colour than white. */
export function isLightHexColor(color: string | null | undefined): boolean {
  const digits = color?.replace(/^#/, '') ?? ''
  if (digits.length !== 6) return false
  const [red = 0, green = 0, blue = 0] = [0, 2, 4].map(
    start => Number.parseInt(digits.slice(start, start + 2), 16) / 255,
  )
  return 0.299 * red + 0.587 * green + 0.114 * blue > 0.7
}
