import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {ME} from './people'

let guestId: string | undefined

/** Who looks at the mock world right now. */
export function viewerId(): string {
  return guestId ?? useSessionStore.getState().user?.id ?? ME.id
}

/** For a service with several users: lets one of them look. */
export function seenBy<Answer>(userId: string, look: () => Answer): Answer {
  guestId = userId
  try {
    return look()
  } finally {
    guestId = undefined
  }
}
