/** Below the status bar; what scrolls under a header starts here. */
export const HEADER_CONTENT_HEIGHT = 48
export const HEADER_HORIZONTAL_INSET = 16
export const HEADER_CONTROL_SIZE = 40
export const HEADER_ICON_SIZE = 24
export const HEADER_CONTROL_HIT_SLOP = 4

export const DEFAULT_NUM_COLUMNS = 2
export const DEFAULT_GRID_GAP = 2

/** The home drawer, opening and closing. */
export const GLOBAL_SEARCH_MORPH_SPRING_CONFIG = {duration: 325, dampingRatio: 0.835} as const
export const GLOBAL_SEARCH_MORPH_EXIT_SPRING_CONFIG = {duration: 325, dampingRatio: 0.92} as const
