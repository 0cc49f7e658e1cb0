export const STACK_LIMIT = 5
export const THUMBNAIL = {width: 32, height: 38}

/** Each print covers a little more of the one before. */
export function thumbnailLeft(index: number): number {
  const steps = Array.from({length: index}, (_, step) => Math.max(8 - 0.3 * step, 4))
  return steps.reduce((left, step) => left + step, 0)
}

/** A single print lies straight, and the newest is the largest. */
export function thumbnailTurn(index: number, count: number) {
  if (count < 2) return []
  const turn = 3 + ((index - 1) * 4) / 3
  const age = (count - 1 - index) / (count - 1)
  return [{rotate: `${turn}deg`}, {scale: 1 - 0.03 * age}]
}
