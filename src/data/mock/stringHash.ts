/** Lets one id give the same invented facts each time it is asked about. */
export function mockStringHash(text: string): number {
  let hash = 0
  for (let at = 0; at < text.length; at++) {
    hash = (Math.imul(hash, 31) + text.charCodeAt(at)) >>> 0
  }
  return hash
}
