import {AndroidHaptics, performAndroidHapticsAsync as play} from 'expo-haptics'
import type {HapticEffects} from './hapticEffects.types'

/**
 * The system's own effects: short, made for the phone's motor, and silent where the user wants no
 * vibration. What the library offers for all systems would buzz for 50 ms at every touch.
 */
export const hapticEffects: HapticEffects = {
  soft: () => play(AndroidHaptics.Clock_Tick),
  selection: () => play(AndroidHaptics.Clock_Tick),
  light: () => play(AndroidHaptics.Context_Click),
  medium: () => play(AndroidHaptics.Virtual_Key),
  rigid: () => play(AndroidHaptics.Keyboard_Tap),
  heavy: () => play(AndroidHaptics.Long_Press),
  success: () => playOr(AndroidHaptics.Confirm, AndroidHaptics.Virtual_Key),
  warning: () => playOr(AndroidHaptics.Reject, AndroidHaptics.Long_Press),
  error: () => playOr(AndroidHaptics.Reject, AndroidHaptics.Long_Press),
}

/** The library refuses effects that the phone's Android does not know yet. */
function playOr(effect: AndroidHaptics, olderEffect: AndroidHaptics): Promise<void> {
  return play(effect).catch(() => play(olderEffect))
}
