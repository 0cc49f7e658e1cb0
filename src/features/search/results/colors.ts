/** With a leading "#". Null unless the text names a colour by its six digits. */
export function normalizeHexColor(text: string | null | undefined): string | null {
  const digits = /^#?([0-9a-f]{6})$/i.exec(text?.trim() ?? '')?.[1]
  return digits ? `#${digits}` : null
}

/** Hues count in turns, also beyond one; saturation and value go from 0 to 1, the channels to 255. */
export function hsvToRgb(hue: number, saturation: number, value: number) {
  const channel = (shift: number) => {
    const sector = (((hue * 6 + shift) % 6) + 6) % 6
    const distance = within01(Math.min(sector, 4 - sector))
    return Math.round(within01(value * (1 - saturation * distance)) * 255)
  }
  return {r: channel(5), g: channel(3), b: channel(1)}
}

/** Six digits without a "#", as the service wants them. */
export function hsvToHex(hue: number, saturation: number, value: number): string {
  const {r, g, b} = hsvToRgb(hue, saturation, value)
  return [r, g, b].map(channel => channel.toString(16).padStart(2, '0').toUpperCase()).join('')
}

export function hexToHsv(text: string): {h: number; s: number; v: number} | null {
  const color = normalizeHexColor(text)
  if (!color) return null
  const channel = (start: number) => Number.parseInt(color.slice(start, start + 2), 16) / 255
  const [r, g, b] = [channel(1), channel(3), channel(5)] as const

  const v = Math.max(r, g, b)
  const spread = v - Math.min(r, g, b)
  if (spread === 0) return {h: 0, s: 0, v}
  const sector = v === r ? (g - b) / spread : v === g ? (b - r) / spread + 2 : (r - g) / spread + 4
  return {h: (sector / 6 + 1) % 1, s: spread / v, v}
}

function within01(value: number): number {
  return Math.min(Math.max(value, 0), 1)
}
