import {includesInAnyCase} from '@/platform/letterCase'

// All lengths in points. What runs during a drag is called on the UI thread.

const COLUMNS = 2
export const PANEL_PADDING_H = 12
export const CELL_HEIGHT = 40
export const ROW_HEIGHT = 48
export const SUBTITLE_HEIGHT = 48
export const CELL_MARGIN_H = 4
const CELL_MARGIN_V = 4

export type Section = 'mine' | 'other'

export function cellWidthIn(boardWidth: number): number {
  return (boardWidth - 2 * PANEL_PADDING_H) / COLUMNS
}

export function rowsOf(count: number): number {
  return Math.ceil(count / COLUMNS)
}

/** Where a cell rests. The other items begin below the pinned rows and a heading. */
export function cellPosition(section: Section, index: number, cellWidth: number, myRows: number) {
  'worklet'
  const sectionTop = section === 'mine' ? 0 : myRows * ROW_HEIGHT + SUBTITLE_HEIGHT
  return {
    left: PANEL_PADDING_H + (index % COLUMNS) * cellWidth + CELL_MARGIN_H,
    top: sectionTop + Math.floor(index / COLUMNS) * ROW_HEIGHT + CELL_MARGIN_V,
  }
}

export function boardHeight(myCount: number, otherCount: number): number {
  const others = otherCount > 0 ? SUBTITLE_HEIGHT + rowsOf(otherCount) * ROW_HEIGHT : 0
  return rowsOf(myCount) * ROW_HEIGHT + others
}

type Drop = {
  left: number
  top: number
  cellWidth: number
  /** They come first and keep their places. */
  fixedCount: number
  myCount: number
}

/** The place among the pinned items over which a dragged cell hangs. */
export function dropIndex({left, top, cellWidth, fixedCount, myCount}: Drop): number {
  'worklet'
  const columnUnder = Math.floor((left + cellWidth / 2 - PANEL_PADDING_H) / cellWidth)
  const column = Math.min(Math.max(columnUnder, 0), COLUMNS - 1)
  const row = Math.max(Math.floor((top + CELL_HEIGHT / 2) / ROW_HEIGHT), 0)
  return Math.min(Math.max(row * COLUMNS + column, fixedCount), myCount - 1)
}

export function withMoved(order: readonly string[], key: string, index: number): string[] {
  'worklet'
  const others = order.filter(other => other !== key)
  return [...others.slice(0, index), key, ...others.slice(index)]
}

export function matching(
  keys: readonly string[],
  titleOf: (key: string) => string,
  search: string,
): readonly string[] {
  const wanted = search.trim()
  return wanted ? keys.filter(key => includesInAnyCase(titleOf(key), wanted)) : keys
}
