const STOP_COUNT = 14
const TOLERANCE = 0.000_001

type OpacityStop = {offset: number; opacity: number}

/** A gradient that eases in and out, so that no edge shows where it begins. */
export function easeOpacityStops(from: number, to: number): OpacityStop[] {
  return Array.from({length: STOP_COUNT}, (_, index) => {
    const offset = index / (STOP_COUNT - 1)
    return {offset, opacity: from + (to - from) * easeInOut(offset)}
  })
}

/** The cubic Bézier curve with the control points (0.42, 0) and (0.58, 1). */
function easeInOut(x: number): number {
  const t = solve(x)
  return 3 * (1 - t) * t ** 2 + t ** 3
}

/** Newton's method on the curve's x. */
function solve(x: number): number {
  const curve = (t: number) => 3 * 0.42 * (1 - t) ** 2 * t + 3 * 0.58 * (1 - t) * t ** 2 + t ** 3
  const slope = (t: number) =>
    3 * 0.42 * (1 - t) ** 2 + 6 * (0.58 - 0.42) * (1 - t) * t + 3 * (1 - 0.58) * t ** 2

  let t = x
  for (let step = 0; step < 8; step++) {
    const error = curve(t) - x
    if (Math.abs(error) < TOLERANCE || Math.abs(slope(t)) < TOLERANCE) break
    t -= error / slope(t)
  }
  return Math.min(1, Math.max(0, t))
}
