import {
  ImpactFeedbackStyle,
  impactAsync,
  NotificationFeedbackType,
  notificationAsync,
  selectionAsync,
} from 'expo-haptics'
import {preferencesStore} from './preferences'

const effects = {
  light: () => impactAsync(ImpactFeedbackStyle.Light),
  medium: () => impactAsync(ImpactFeedbackStyle.Medium),
  heavy: () => impactAsync(ImpactFeedbackStyle.Heavy),
  soft: () => impactAsync(ImpactFeedbackStyle.Soft),
  rigid: () => impactAsync(ImpactFeedbackStyle.Rigid),
  selection: () => selectionAsync(),
  success: () => notificationAsync(NotificationFeedbackType.Success),
  warning: () => notificationAsync(NotificationFeedbackType.Warning),
  error: () => notificationAsync(NotificationFeedbackType.Error),
}

export type HapticEffect = keyof typeof effects

/** Answers a touch, unless the user has switched haptics off. */
export function playHaptic(effect: HapticEffect) {
  if (preferencesStore.get().hapticsEnabled) playHapticAlways(effect)
}

/** For the few effects that belong to an animation and ignore the switch. */
export function playHapticAlways(effect: HapticEffect) {
  // Browsers complain when a page vibrates that nobody has touched yet.
  if (globalThis.navigator?.userActivation?.hasBeenActive === false) return
  effects[effect]().catch(() => {})
}
