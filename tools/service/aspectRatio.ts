const PNG = 'PNG'
const JPEG = 0xffd8
/** The JPEG segments that tell no size, though they are numbered among those that do. */
const WITHOUT_SIZE = [0xc4, 0xc8, 0xcc]

/** Width by height of a PNG or JPEG picture; 1 for anything else. */
export function aspectRatioOf(bytes: Buffer): number {
  if (bytes.length >= 24 && bytes.toString('latin1', 1, 4) === PNG) {
    return bytes.readUInt32BE(16) / bytes.readUInt32BE(20)
  }
  if (bytes.length < 4 || bytes.readUInt16BE(0) !== JPEG) return 1

  let segment = 2
  while (segment + 9 <= bytes.length) {
    const kind = bytes.readUInt8(segment + 1)
    if (kind >= 0xc0 && kind <= 0xcf && !WITHOUT_SIZE.includes(kind)) {
      return bytes.readUInt16BE(segment + 7) / bytes.readUInt16BE(segment + 5)
    }
    segment += 2 + bytes.readUInt16BE(segment + 2)
  }
  return 1
}
