export type TabLayout = {x: number; width: number}

/** Where the underline stands when the pager rests on each page. */
export function underlineStops(layouts: readonly TabLayout[], inset: number): TabLayout[] {
  return layouts.map(({x, width}) => ({x: x + inset, width: Math.max(0, width - 2 * inset)}))
}

type RowMeasures = {
  rowWidth: number
  tabsWidth: number
  trailingWidth: number
  /** The gap after the last tab, which may run under the trailing element. */
  gap: number
}

/** Centres the tabs on the whole row, or moves them left just enough to clear the trailing element. */
export function centeredPadding({rowWidth, tabsWidth, trailingWidth, gap}: RowMeasures) {
  const room = rowWidth - trailingWidth - (tabsWidth - gap)
  if (room < 0) return {paddingLeft: 0, paddingRight: trailingWidth}
  const left = Math.min((rowWidth - tabsWidth) / 2, room)
  return {
    paddingLeft: Math.max(0, left),
    paddingRight: Math.max(0, rowWidth - left - tabsWidth),
  }
}

/** The offset that brings a tab into the middle of the row. */
export function centeringOffset({x, width}: TabLayout, rowWidth: number): number {
  return Math.max(0, x + width / 2 - rowWidth / 2)
}
