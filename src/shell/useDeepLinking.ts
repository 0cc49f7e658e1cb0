import {useEffect} from 'react'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {getLaunchLink, onLink} from '@/platform/outside/links'
import {navigationRef} from '@/platform/pages/navigation'
import {handleDeepLink} from './deepLinks'

/** The latest link that opened the app, while there is no screen yet to take it. */
let pendingLink: string | null = null

/** Returns what the navigation container calls when its screens are in place. */
export function useDeepLinking(): () => void {
  const isSignedIn = useSessionStore(session => session.status === 'signedIn')

  useEffect(() => {
    getLaunchLink().then(receiveLink, () => {})
    return onLink(receiveLink)
  }, [])

  useEffect(() => {
    if (!isSignedIn) return
    const frame = requestAnimationFrame(consumePendingLink)
    return () => cancelAnimationFrame(frame)
  }, [isSignedIn])

  return consumePendingLink
}

function receiveLink(link: string | null) {
  if (!link) return
  pendingLink = link
  consumePendingLink()
}

function consumePendingLink() {
  if (!pendingLink || !navigationRef.isReady()) return
  handleDeepLink(pendingLink)
  pendingLink = null
}
