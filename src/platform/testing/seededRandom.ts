/**
 * Numbers from 0 to 1, the same ones for the same seed, so that a failure can be looked at again
 * (Mulberry32).
 */
export function seededRandom(seed: number): () => number {
  let state = seed
  return () => {
    state = (state + 0x6d2b79f5) | 0
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state)
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32
  }
}

/** Picks one of so many, counted from 0. */
export function seededChance(seed: number): (count: number) => number {
  const random = seededRandom(seed)
  return count => Math.floor(random() * count)
}
