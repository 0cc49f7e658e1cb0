import {isRecord, isText} from '@/platform/isRecord'
import {getStorage, readJson, writeJson} from '@/platform/storage'

/** An account that is registered but has not finished its onboarding. */
type PendingSignup = {
  userId: string
  /** The onboarding step reached last. */
  lastRoute: string | null
}

const KEY = 'pendingSignup'
const storage = getStorage('vellix-session')

let pending = readPending()

/** Outlives a restart, so that an interrupted sign-up goes on where it stopped. */
export const signupSession = {
  get: () => pending?.userId ?? null,
  set(userId: string) {
    keep({userId, lastRoute: pending?.userId === userId ? pending.lastRoute : null})
  },
  getLastRoute: () => pending?.lastRoute ?? null,
  setLastRoute(lastRoute: string) {
    if (pending && pending.lastRoute !== lastRoute) keep({...pending, lastRoute})
  },
  clear() {
    pending = null
    storage.remove(KEY)
  },
}

function keep(signup: PendingSignup) {
  pending = signup
  writeJson(storage, KEY, signup)
}

function readPending(): PendingSignup | null {
  const stored = readJson(storage, KEY)
  if (!isRecord(stored) || !isText(stored.userId) || !stored.userId) return null
  return {userId: stored.userId, lastRoute: isText(stored.lastRoute) ? stored.lastRoute : null}
}
