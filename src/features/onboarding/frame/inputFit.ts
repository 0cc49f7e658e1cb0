/** The answers are large anyway, and have but one line. */
export const ANSWER_LIMIT = 1.25

/** Higher than the letters: a lower one cuts off what hangs out of it. */
export const ANSWER_LINE_HEIGHT = 44

/** The cursor of an empty field stands before its placeholder, which padding brings to the middle. */
export function centredPlaceholderPadding(
  fieldWidth: number,
  placeholderWidth: number,
): number | undefined {
  if (fieldWidth <= 0 || placeholderWidth <= 0) return undefined
  return Math.max((fieldWidth - placeholderWidth) / 2, 0)
}
