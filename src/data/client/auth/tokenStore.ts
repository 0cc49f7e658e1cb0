import {deleteItemAsync, getItemAsync, setItemAsync} from '@/platform/secureStore'
import {takeTurns} from '@/platform/takeTurns'

export type TokenPair = {accessToken: string | null; refreshToken: string | null}

type TokenListener = (accessToken: string | null) => void

const ACCESS_TOKEN_KEY = 'vellix.accessToken'
const REFRESH_TOKEN_KEY = 'vellix.refreshToken'
const SIGNED_OUT: TokenPair = {accessToken: null, refreshToken: null}
const PAUSES_BEFORE_TRYING_AGAIN = [50, 250]

const listeners = new Set<TokenListener>()
let tokens = SIGNED_OUT
let isDecided = false
let hydration: Promise<void> | undefined
/** A slow write could bring back what a later one deleted. */
const inTurn = takeTurns()

/** The user's credentials, in memory and in the phone's secure store. */
export const tokenStore = {
  hydrate,
  whenReady: hydrate,
  get: () => tokens,
  set: replaceTokens,
  clear: () => replaceTokens(SIGNED_OUT),
  catchUp,
  /** Hears the access token after each change. */
  subscribe(listener: TokenListener): () => void {
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
    }
  },
}

function hydrate(): Promise<void> {
  hydration ??= readTokens().then(stored => {
    // Whoever signed in or out meanwhile knows better.
    if (!isDecided) tokens = stored
  })
  return hydration
}

function replaceTokens(pair: TokenPair) {
  isDecided = true
  tokens = pair
  write(ACCESS_TOKEN_KEY, pair.accessToken)
  write(REFRESH_TOKEN_KEY, pair.refreshToken)
  for (const listener of listeners) listener(pair.accessToken)
}

/** Takes over what another tab of the browser has stored since; true if that is anything new. */
async function catchUp(): Promise<boolean> {
  const known = tokens
  const stored = await inTurn(readTokens)
  const isNew = stored.refreshToken !== null && stored.refreshToken !== known.refreshToken
  if (!isNew || !stored.accessToken || tokens !== known) return false
  tokens = stored
  for (const listener of listeners) listener(stored.accessToken)
  return true
}

async function readTokens(): Promise<TokenPair> {
  const [accessToken, refreshToken] = await Promise.all([
    read(ACCESS_TOKEN_KEY),
    read(REFRESH_TOKEN_KEY),
  ])
  return {accessToken, refreshToken}
}

function read(key: string): Promise<string | null> {
  return insist(() => getItemAsync(key)).catch(() => null)
}

function write(key: string, token: string | null) {
  const access = () => (token === null ? deleteItemAsync(key) : setItemAsync(key, token))
  inTurn(() => insist(access)).catch(() => {})
}

/** A phone's key store now and then fails to open; the user would be signed out for it. */
async function insist<Result>(access: () => Promise<Result>): Promise<Result> {
  for (const pause of PAUSES_BEFORE_TRYING_AGAIN) {
    try {
      return await access()
    } catch {
      await new Promise(resolve => setTimeout(resolve, pause))
    }
  }
  return access()
}
