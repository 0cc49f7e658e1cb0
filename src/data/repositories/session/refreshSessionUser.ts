import {repositories} from '../repositories'
import {useSessionStore} from './sessionStore'

let inFlight: Promise<void> | null = null

/**
 * Reads the signed-in user anew; calls meanwhile share the answer. `force` asks once more, after a
 * change that a request under way may not know of yet. Never rejects.
 */
export function refreshSessionUser({force = false} = {}): Promise<void> {
  if (!useSessionStore.getState().user) return Promise.resolve()
  if (inFlight && !force) return inFlight

  const refresh = repositories.feed
    .getMe()
    .then(me => {
      const {user, updateUser} = useSessionStore.getState()
      const isNewest = inFlight === refresh
      if (isNewest && user?.id === me.id) updateUser({...user, ...me})
    })
    // The user stays as known.
    .catch(() => {})
    .finally(() => {
      if (inFlight === refresh) inFlight = null
    })
  inFlight = refresh
  return refresh
}
