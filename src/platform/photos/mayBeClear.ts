/** How many of a file's first bytes tell. */
export const TELLING_BYTES = 26

/** Whether the picture has room for what lets see through. Screenshots and most photos have none. */
export function mayBeClear(start: Uint8Array): boolean {
  const text = String.fromCharCode(...start)
  // Plain grays and colors are types 0 and 2.
  if (text.startsWith('PNG', 1)) return start[25]! > 2
  // One of the kinds of WebP, which tells in a bit.
  if (text.startsWith('VP8X', 12)) return (start[20]! & 0x10) !== 0
  return text.startsWith('VP8L', 12) || text.startsWith('GIF')
}
