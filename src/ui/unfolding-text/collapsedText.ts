/** Lines break a little differently once the text is cut. */
const COLLAPSED_TEXT_MARGIN = 4

/** As much of a text as leaves room for the suffix at the end of the last line. */
export function getCollapsedText(
  text: string,
  lines: readonly string[],
  numberOfLines: number,
  suffix: string,
): string {
  const room = lines.slice(0, numberOfLines).join('').length
  const length = Math.max(0, room - suffix.length - COLLAPSED_TEXT_MARGIN)
  return text.slice(0, length).trimEnd()
}
