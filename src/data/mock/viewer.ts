import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {ME} from './people'

/** Who looks at the mock world right now. */
export function viewerId(): string {
  return useSessionStore.getState().user?.id ?? ME.id
}
