import {createStore} from '@/platform/createStore'
import {getStorage} from '@/platform/storage'

export type CoachmarkId = 'holdToSave' | 'swipeUpForSimilar'

const MIGRATED_KEY = 'coachmarks.legacyMigrationComplete'
const legacyKeys: Record<CoachmarkId, string> = {
  holdToSave: 'featureDiscovery.hasCompletedFeedHoldToSaveHint',
  swipeUpForSimilar: 'featureDiscovery.hasCompletedViewerSimilarHint',
}

const storage = getStorage('feature-discovery')
moveLegacyFlags()

const useCompletedStore = createStore<Record<CoachmarkId, boolean>>(() => ({
  holdToSave: storage.getBoolean(keyOf('holdToSave')) === true,
  swipeUpForSimilar: storage.getBoolean(keyOf('swipeUpForSimilar')) === true,
}))

/** The user knows the gesture now: its hint never shows again. */
export function completeCoachmark(id: CoachmarkId) {
  if (useCompletedStore.getState()[id]) return
  storage.set(keyOf(id), true)
  useCompletedStore.setState({[id]: true})
}

export function useCoachmarkCompleted(id: CoachmarkId): boolean {
  return useCompletedStore(completed => completed[id])
}

function keyOf(id: CoachmarkId): string {
  return `coachmarks.completed.${id}`
}

/** An earlier version kept the flags elsewhere. */
function moveLegacyFlags() {
  if (storage.getBoolean(MIGRATED_KEY)) return
  for (const id of ['holdToSave', 'swipeUpForSimilar'] as const) {
    if (!storage.getBoolean(legacyKeys[id])) continue
    storage.set(keyOf(id), true)
    storage.remove(legacyKeys[id])
  }
  storage.set(MIGRATED_KEY, true)
}
