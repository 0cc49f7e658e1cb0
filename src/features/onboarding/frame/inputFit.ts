const MIN_FONT_SIZE = 16

/** Widths are 0 until they have been measured. */
export function fittingFontSize(baseSize: number, fieldWidth: number, textWidth: number): number {
  const isTooWide = fieldWidth > 0 && textWidth > fieldWidth
  return isTooWide ? Math.max((baseSize * fieldWidth) / textWidth, MIN_FONT_SIZE) : baseSize
}

/** The cursor of an empty field stands before its placeholder, which padding brings to the middle. */
export function centredPlaceholderPadding(
  fieldWidth: number,
  placeholderWidth: number,
): number | undefined {
  if (fieldWidth <= 0 || placeholderWidth <= 0) return undefined
  return Math.max((fieldWidth - placeholderWidth) / 2, 0)
}
