const TALLEST = 0.8
const WIDEST = 1.91

/** By the ratio of width to height, within what suits a list. */
export function getMediaHeight(width: number, aspectRatio: number): number {
  return width / Math.min(Math.max(aspectRatio || 1, TALLEST), WIDEST)
}
