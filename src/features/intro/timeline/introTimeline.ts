import logo from '../../../../assets/brand/intro-logo.json'

// All times count from the moment at which the clip shows.
export const INTRO_FLASH_CUT_DURATION_MS = 2000
export const INTRO_FLASH_CUT_LOGO_LEAD_MS = 50
export const INTRO_FLASH_CUT_EXIT_DURATION_MS = 100
export const INTRO_FLASH_CUT_EXIT_SCALE = 0.85
export const INTRO_TILE_EXPLOSION_DURATION_MS = 1200

export const INTRO_VIDEO_HAPTIC_INTERVAL_MS = 100
export const INTRO_VIDEO_HAPTIC_EXTENSION_MS = 100
export const INTRO_EXPLOSION_GHOST_NOTE_LEAD_MS = 100

export const INTRO_STEP3_START_DELAY_MS = step3DelayOf(logo)

export const NUMBER_OF_STEPS = 4
export const LAST_STEP_INDEX = 3

export const SLIDE_BG_COLORS = ['rgb(81, 81, 43)', 'rgb(82, 83, 76)'] as const
export const PAGE_CONTENT_TOP_PADDING = 16
export const PAGE_CONTENT_BOTTOM_PADDING = 8

/** The title, the tiles and the footer come while the letters still grow. */
export function step3DelayOf({ip, op, fr}: {ip: number; op: number; fr: number}) {
  const playingTimeMs = Math.round(((op - ip) / fr) * 1000)
  return Math.max(0, playingTimeMs - 1850)
}
