export type TextLine = {text: string; width: number}

/** Lines break a little differently once the text is cut. */
const COLLAPSED_TEXT_MARGIN = 4

/** As much of a text as leaves room for the suffix at the end of the last line. */
export function getCollapsedText(
  lines: readonly TextLine[],
  maxWidth: number,
  numberOfLines: number,
  suffix: string,
): string {
  const shown = lines.slice(0, numberOfLines)
  const text = shown.map(line => line.text).join('')
  const lack = suffix.length + COLLAPSED_TEXT_MARGIN - lettersBehind(shown.at(-1), maxWidth)
  const length = Math.max(0, text.length - Math.max(0, lack))
  // The suffix begins with dots of its own, and half an emoji would show as a question mark.
  return text.slice(0, length).replace(/[\s.\uD800-\uDBFF]+$/, '')
}

/** How many more the line has room for: none, unless it ends a paragraph. */
function lettersBehind(line: TextLine | undefined, maxWidth: number): number {
  if (!line?.text.endsWith('\n')) return 0
  const letterWidth = line.width / line.text.trimEnd().length
  return letterWidth > 0 ? Math.floor((maxWidth - line.width) / letterWidth) : Infinity
}
