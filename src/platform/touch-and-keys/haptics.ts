import {preferencesStore} from '../preferences'
import {hapticEffects} from './hapticEffects'
import type {HapticEffect} from './hapticEffects.types'

export type {HapticEffect}

/** Answers a touch, unless the user has switched haptics off. */
export function playHaptic(effect: HapticEffect) {
  if (preferencesStore.get().hapticsEnabled) playHapticAlways(effect)
}

/** For the few effects that belong to an animation and ignore the switch. */
export function playHapticAlways(effect: HapticEffect) {
  // Browsers complain when a page vibrates that nobody has touched yet.
  if (globalThis.navigator?.userActivation?.hasBeenActive === false) return
  hapticEffects[effect]().catch(() => {})
}
