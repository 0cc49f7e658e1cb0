import {getSystemAppearance, onSystemAppearanceChange} from '../device'
import {getStorage} from '../storage'
import {
  getThemeName,
  isAdaptive,
  recomputeStyles,
  setAdaptive,
  setTheme,
  type ThemeName,
} from './styleRuntime'

export type Appearance = ThemeName | 'system'

export const APPEARANCE_KEY = 'preferredAppearance'

const APPEARANCE_NUDGE_INTERVAL_MS = 250
const APPEARANCE_NUDGE_RETRIES = 4

const storage = getStorage('preferences')

export function getPreferredAppearance(): Appearance {
  const stored = storage.getString(APPEARANCE_KEY)
  return stored === 'light' || stored === 'dark' ? stored : 'system'
}

let frameRequest: number | undefined
let pendingTheme: ThemeName | undefined

/** A fixed appearance waits for the next frame, so that quick changes become one switch. */
export function applyPreferredAppearance(appearance: Appearance) {
  if (appearance === 'system') {
    if (frameRequest !== undefined) cancelAnimationFrame(frameRequest)
    frameRequest = pendingTheme = undefined
    if (!isAdaptive()) setAdaptive(true)
    return
  }
  if (isAdaptive()) setAdaptive(false)
  pendingTheme = appearance
  frameRequest ??= requestAnimationFrame(showPendingTheme)
}

function showPendingTheme() {
  const theme = pendingTheme
  frameRequest = pendingTheme = undefined
  if (theme) setTheme(theme)
}

let isGuarded = false
let nudgeTimer: ReturnType<typeof setTimeout> | undefined
let remainingChecks = 0

/**
 * Some phones report a new appearance before they have drawn it everywhere.
 * Once the theme has followed, every style is computed again.
 */
export function initAppearanceStalenessGuard() {
  if (isGuarded) return
  isGuarded = true
  onSystemAppearanceChange(onOsAppearanceChange)
}

function onOsAppearanceChange() {
  if (getPreferredAppearance() !== 'system') return
  remainingChecks = APPEARANCE_NUDGE_RETRIES
  scheduleCheck()
}

function scheduleCheck() {
  clearTimeout(nudgeTimer)
  nudgeTimer = setTimeout(onNudgeTimerFire, APPEARANCE_NUDGE_INTERVAL_MS)
}

function onNudgeTimerFire() {
  if (getPreferredAppearance() !== 'system') return
  const scheme = getSystemAppearance()
  const hasFollowed = scheme === null || scheme === getThemeName()
  if (hasFollowed) return recomputeStyles()
  if (remainingChecks === 0) return
  remainingChecks -= 1
  scheduleCheck()
}
