import {tokenStore} from '@/data/client/auth/tokenStore'
import {share} from '@/data/client/cache/sharing'
import {clearGraphQLCache} from '@/data/client/graphqlClient'
import {createStore} from '@/platform/createStore'
import {isRecord, isText} from '@/platform/isRecord'
import {getStorage, readJson, writeJson} from '@/platform/storage'
import type {ImageSource} from '../records/images'
import type {MeSummary} from '../records/users'
import {clearKnownLandingProfile} from './landingFacts'
import {forgetUser} from './onSignOut'
import {signupSession} from './signupSession'
import {clearCachedMyProfile, clearFeedCache} from './snapshots'

type SessionActions = {
  signIn: (user: MeSummary) => void
  /** Takes a fresher record of the same user. */
  updateUser: (user: MeSummary) => void
  /** Ends the session and removes everything that was kept for it. */
  signOut: () => void
}

type SessionState = SessionActions &
  ({status: 'signedIn'; user: MeSummary} | {status: 'signedOut'; user: null})

const KEY = 'user'
const storage = getStorage('vellix-session')

export const useSessionStore = createStore<SessionState>(({getState, setState}) => ({
  ...readSession(),

  signIn(user) {
    persistSessionUser(user)
    signupSession.clear()
    setState({status: 'signedIn', user})
  },

  updateUser(user) {
    const {user: known} = getState()
    if (known?.id !== user.id) return
    persistSessionUser(user)
    // Without news, no screen is drawn again.
    setState({user: share(known, user)})
  },

  signOut() {
    const userId = getState().user?.id
    persistSessionUser(null)
    if (userId) {
      clearFeedCache(userId)
      clearCachedMyProfile(userId)
    }
    tokenStore.clear()
    signupSession.clear()
    clearGraphQLCache()
    clearKnownLandingProfile()
    forgetUser()
    setState({status: 'signedOut', user: null})
  },
}))

export function persistSessionUser(user: MeSummary | null) {
  if (user) writeJson(storage, KEY, user)
  else storage.remove(KEY)
}

/** Draws its caller again whenever the signed-in user changes. */
export function useCurrentUser(): MeSummary | null {
  return useSessionStore(session => session.user)
}

/** The signed-in user's id, or that of the account being set up. */
export function currentUserId(): string | null {
  return useSessionStore.getState().user?.id || signupSession.get()
}

export function requireUserId(): string {
  const userId = currentUserId()
  if (!userId) throw new Error('需要登录')
  return userId
}

/** In a browser, another tab may have signed this user out since, or somebody else in. */
export function isSessionStored(): boolean {
  const {user} = useSessionStore.getState()
  return user !== null && readSession().user?.id === user.id
}

function readSession() {
  const user = toMeSummary(readJson(storage, KEY))
  return user ? ({status: 'signedIn', user} as const) : ({status: 'signedOut', user: null} as const)
}

function toMeSummary(stored: unknown): MeSummary | null {
  if (!isRecord(stored) || !isText(stored.id) || !stored.id) return null
  const username = isText(stored.username) ? stored.username : ''
  return {
    id: stored.id,
    username,
    fullName: isText(stored.fullName) ? stored.fullName : username,
    avatar: toStoredImage(stored.avatar),
    hasVerifiedProfile: stored.hasVerifiedProfile === true,
  }
}

/** The numbers of the app's own pictures change between starts: such an avatar comes back later. */
function toStoredImage(stored: unknown): ImageSource | null {
  return isRecord(stored) && isText(stored.uri) ? {uri: stored.uri} : null
}
