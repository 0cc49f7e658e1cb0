import {repositories} from '@/data/repositories/repositories'
import {useSessionStore} from '@/data/repositories/session/sessionStore'

const LONGEST_FAREWELL_MS = 3000

/** Tells the service, but never waits long for it. */
export async function signOut() {
  const timeIsUp = new Promise(resolve => setTimeout(resolve, LONGEST_FAREWELL_MS))
  await Promise.race([repositories.auth.logout().catch(() => {}), timeIsUp])
  useSessionStore.getState().signOut()
}
