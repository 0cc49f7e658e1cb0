// The floating bar at the bottom of the main screens, and the space that lists leave for it.

export const TAB_BAR_HOME_HEIGHT = 62
export const TAB_BAR_HEIGHT_DEFAULT = 62
export const TAB_BAR_PROFILE_ELEMENTS_WIDTH = 210
export const BAR_SHADOW = '0 6px 44px 0 rgba(0, 0, 0, 0.15), 0 4px 8px 0 rgba(0, 0, 0, 0.03)'
const BAR_BOTTOM_OFFSET = 16
const SEARCH_BAR_CONTENT_GAP = 16

/** How far the bar stands above the bottom of the window. */
export function getBarBottom(bottomInset: number): number {
  return BAR_BOTTOM_OFFSET + bottomInset
}

/** What a list behind the bar leaves free at its end. */
export function getBarReservedSpace(bottomInset: number): number {
  return TAB_BAR_HOME_HEIGHT + getBarBottom(bottomInset)
}

export function getSearchScreenBottomContentInset(bottomInset: number): number {
  return getBarReservedSpace(bottomInset) + SEARCH_BAR_CONTENT_GAP
}
