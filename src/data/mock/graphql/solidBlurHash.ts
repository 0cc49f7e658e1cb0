const DIGITS = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz#$%*+,-.:;=?@[]^_{|}~'

/** The BlurHash of one colour written as "#" and six hexadecimal digits. */
export function encodeSolidBlurHash(color: string): string | null {
  if (!/^#[0-9a-f]{6}$/i.test(color)) return null
  const value = Number.parseInt(color.slice(1), 16)
  const digits = [83 ** 3, 83 ** 2, 83, 1].map(place => DIGITS[Math.floor(value / place) % 83])
  return `00${digits.join('')}`
}
