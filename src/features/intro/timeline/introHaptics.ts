import {useEffect} from 'react'
import {playHaptic} from '@/platform/touch-and-keys/haptics'
import {
  INTRO_EXPLOSION_GHOST_NOTE_LEAD_MS,
  INTRO_FLASH_CUT_DURATION_MS,
  INTRO_FLASH_CUT_LOGO_LEAD_MS,
  INTRO_STEP3_START_DELAY_MS,
  INTRO_VIDEO_HAPTIC_EXTENSION_MS,
  INTRO_VIDEO_HAPTIC_INTERVAL_MS,
} from './introTimeline'
import {schedule} from './schedule'

const playIntroVideoBeat = () => playHaptic('selection')
const playIntroExplosionGhostPulse = () => playHaptic('selection')
const playIntroExplosionImpactPulse = () => playHaptic('medium')
export const playIntroScatteredRevealPulse = () => playHaptic('soft')

/** Ticks along with the clip and knocks when the tiles burst out, anew for every new run. */
export function useIntroAnimationHaptics(startRunId: number) {
  useEffect(() => {
    if (startRunId !== 0) return schedule(beats())
  }, [startRunId])
}

function beats() {
  const ticking = INTRO_FLASH_CUT_DURATION_MS + INTRO_VIDEO_HAPTIC_EXTENSION_MS
  const tickCount = Math.floor(ticking / INTRO_VIDEO_HAPTIC_INTERVAL_MS) + 1
  const ticks = Array.from(
    {length: tickCount},
    (_, tick) => [tick * INTRO_VIDEO_HAPTIC_INTERVAL_MS, playIntroVideoBeat] as const,
  )

  const logoStart = INTRO_FLASH_CUT_DURATION_MS - INTRO_FLASH_CUT_LOGO_LEAD_MS
  const ghostDelay = Math.max(0, INTRO_STEP3_START_DELAY_MS - INTRO_EXPLOSION_GHOST_NOTE_LEAD_MS)
  return [
    ...ticks,
    [logoStart + ghostDelay, playIntroExplosionGhostPulse],
    [logoStart + INTRO_STEP3_START_DELAY_MS, playIntroExplosionImpactPulse],
  ] as const
}
