import {createStore} from './createStore'
import {getStorage} from './storage'
import {
  type Appearance,
  APPEARANCE_KEY,
  applyPreferredAppearance,
  getPreferredAppearance,
} from './theme/appearance'

type Preferences = {appearance: Appearance; hapticsEnabled: boolean}

const HAPTICS_KEY = 'hapticsEnabled'

const storage = getStorage('preferences')
moveLegacyPreferences()

const usePreferences = createStore<Preferences>(() => ({
  appearance: getPreferredAppearance(),
  hapticsEnabled: storage.getBoolean(HAPTICS_KEY) !== false,
}))

/** What the device prefers, whoever is signed in. */
export const preferencesStore = {
  get: usePreferences.getState,
  subscribe: usePreferences.subscribe,

  set(change: Partial<Preferences>) {
    const {appearance, hapticsEnabled} = change
    const isNewAppearance = appearance !== usePreferences.getState().appearance
    if (appearance && isNewAppearance) applyPreferredAppearance(appearance)
    if (appearance) storage.set(APPEARANCE_KEY, appearance)
    if (hapticsEnabled !== undefined) storage.set(HAPTICS_KEY, hapticsEnabled)
    usePreferences.setState(change)
  },
}

export function useAppearance(): Appearance {
  return usePreferences(preferences => preferences.appearance)
}

export function useHapticsEnabled(): boolean {
  return usePreferences(preferences => preferences.hapticsEnabled)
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
