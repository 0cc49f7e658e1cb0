import {useSessionStore} from './sessionStore'

let tellUser: (() => void) | undefined

/** Hands over what tells the user, once signed out, that the session had expired. */
export function onSessionExpired(tell: () => void) {
  tellUser = tell
}

/** For when the tokens can no longer be renewed. */
export function endExpiredSession() {
  const {status, signOut} = useSessionStore.getState()
  if (status !== 'signedIn') return
  signOut()
  tellUser?.()
}
