const HUE_WITHOUT_SEED = 330

/** The same seed has the same hue on every device. */
export function defaultAvatarHue(seed?: string): number {
  if (!seed) return HUE_WITHOUT_SEED

  // FNV-1a, a UTF-16 unit at a time.
  let hash = 0x811c9dc5
  for (let index = 0; index < seed.length; index++) {
    hash = Math.imul(hash ^ seed.charCodeAt(index), 0x01000193) >>> 0
  }
  return hash % 360
}

export function defaultAvatarColor(seed?: string): string {
  return `hsl(${defaultAvatarHue(seed)}, 66%, 62%)`
}

export function defaultAvatarBorderWidth(diameter: number): number {
  return Math.max(1, Math.round(diameter / 30))
}
