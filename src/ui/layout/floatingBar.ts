// The floating bar at the bottom of the main screens, and the space that lists leave for it.

export const TAB_BAR_HOME_HEIGHT = 62
export const TAB_BAR_HEIGHT_DEFAULT = 62
/** Of the cluster and organize bars: two less than the others, whatever the name says. */
export const TAB_BAR_HEIGHT_TALL = 60
export const TAB_BAR_TABLET_BREAKPOINT = 768
const TABLET_BAR_WIDTH = 258
export const BAR_HORIZONTAL_INSET = 20
export const TAB_BAR_CLUSTER_USER_WIDTH = 280
export const TAB_BAR_PROFILE_ELEMENTS_WIDTH = 210
export const TAB_BAR_ELEMENT_ACTION_BAR_WIDTH = 162
export const TAB_BAR_ELEMENT_SCROLL_TO_TOP_SIZE = 62
/** The round share and more buttons beside the element bar. */
export const TAB_BAR_ELEMENT_ACTION_BAR_BUTTON_SIZE = 60
export const TAB_BAR_ACTION_GAP = 10
export const TAB_BAR_CLUSTER_SEE_SIMILAR_WIDTH = 156
export const TAB_BAR_CLUSTER_SEE_SIMILAR_HEIGHT = 54
export const TAB_BAR_DEFAULT_ICON_SIZE = 28
export const TAB_BAR_DEFAULT_TAB_STACK_PADDING = 9
export const BAR_PILL_RADIUS = 99
export const BAR_SHADOW = '0 6px 44px 0 rgba(0, 0, 0, 0.15), 0 4px 8px 0 rgba(0, 0, 0, 0.03)'
export const BAR_BOTTOM_OFFSET = 16
export const BAR_GRADIENT_HEIGHT = 150
export const SEARCH_BAR_CONTENT_GAP = 16

export const TAB_BAR_SIZE_SPRING_CONFIG = {
  damping: 30,
  stiffness: 340,
  overshootClamping: true,
} as const
export const BAR_CONTENT_SHOW_DURATION = 275
export const BAR_CONTENT_MIN_SCALE = 0.92
export const BAR_HIDE_DURATION = 100
export const BAR_SHOW_DURATION = 160
export const BAR_ENTER_TRANSLATE_Y = 10

/** Where, on the way of the bar's cross-fade, each kind of content is fully shown. */
export const BAR_CONTENT_INDEX = {
  default: 0,
  message: 2,
  element: 3,
  cluster: 4,
  organize: 5,
  'profile-elements': 6,
  'scroll-to-top': 7,
  'cluster-see-similar': 8,
} as const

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

export function getDefaultBarWidth(windowWidth: number): number {
  if (windowWidth >= TAB_BAR_TABLET_BREAKPOINT) return TABLET_BAR_WIDTH
  return Math.max(TAB_BAR_HOME_HEIGHT, windowWidth - 2 * BAR_HORIZONTAL_INSET)
}
