import {useSyncExternalStore} from 'react'
import {
  type Appearance,
  APPEARANCE_KEY,
  applyPreferredAppearance,
  getPreferredAppearance,
} from './appearance'
import {getStorage} from './storage'

type Preferences = {appearance: Appearance; hapticsEnabled: boolean}

const HAPTICS_KEY = 'hapticsEnabled'

const storage = getStorage('preferences')
moveLegacyPreferences()

let preferences: Preferences = {
  appearance: getPreferredAppearance(),
  hapticsEnabled: storage.getBoolean(HAPTICS_KEY) !== false,
}
const listeners = new Set<() => void>()

/** What the device prefers, whoever is signed in. */
export const preferencesStore = {
  get: () => preferences,

  set(change: Partial<Preferences>) {
    const {appearance, hapticsEnabled} = change
    if (appearance && appearance !== preferences.appearance) applyPreferredAppearance(appearance)
    preferences = {...preferences, ...change}
    if (hapticsEnabled !== undefined) storage.set(HAPTICS_KEY, hapticsEnabled)
    if (appearance) storage.set(APPEARANCE_KEY, appearance)
    for (const listener of listeners) listener()
  },

  subscribe: (listener: () => void) => {
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
    }
  },
}

export function useAppearance(): Appearance {
  const get = () => preferences.appearance
  return useSyncExternalStore(preferencesStore.subscribe, get, get)
}

export function useHapticsEnabled(): boolean {
  const get = () => preferences.hapticsEnabled
  return useSyncExternalStore(preferencesStore.subscribe, get, get)
}

/** An earlier version kept the two preferences elsewhere. */
function moveLegacyPreferences() {
  const legacy = getStorage('vellix-preferences')
  const appearance = legacy.getString('appearance')
  if (appearance !== undefined && storage.getString(APPEARANCE_KEY) === undefined) {
    storage.set(APPEARANCE_KEY, appearance)
  }
  const hapticsEnabled = legacy.getBoolean('hapticsEnabled')
  if (hapticsEnabled !== undefined && storage.getBoolean(HAPTICS_KEY) === undefined) {
    storage.set(HAPTICS_KEY, hapticsEnabled)
  }
  legacy.remove('appearance')
  legacy.remove('hapticsEnabled')
}
