import {useSessionStore} from './sessionStore'
import {signupSession} from './signupSession'

let tellUser: (() => void) | undefined
let endSignup: (() => void) | undefined

/** Hands over what tells the user, once signed out, that the session had expired. */
export function onSessionExpired(tell: () => void) {
  tellUser = tell
}

/** Hands over what ends an unfinished sign-up whose account is no longer let in. */
export function onSignupExpired(end: () => void) {
  endSignup = end
}

/** For when the tokens can no longer be renewed. */
export function endExpiredSession() {
  const {status, signOut} = useSessionStore.getState()
  if (status !== 'signedIn') {
    if (signupSession.get()) endSignup?.()
    return
  }
  signOut()
  tellUser?.()
}
