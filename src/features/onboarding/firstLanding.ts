import {getStorage} from '@/platform/storage'

const storage = getStorage('first-landing-experiment')

/** Draws anew whether the user's first landing is the search or the explore page. */
export function assignFirstLandingExperiment(userId: string | null, enabled: boolean) {
  if (!userId) return
  storage.remove(userId)
  if (enabled) storage.set(userId, Math.random() < 0.5 ? 'search' : 'explore')
}
