import {RefreshAccessTokenDocument} from '@/data/operations/auth'
import {API_URL} from '@/platform/config'
import {tellServiceReturn} from '@/platform/connection/serviceReturn'
import {onAppStateChange} from '@/platform/device'
import {apiFetch} from '../endpoints/apiEndpoints'
import {REQUEST_HEADERS} from './clientIdentity'
import {tokenStore, type TokenPair} from './tokenStore'

/** A service whose answer got lost may have used up the token, and takes it again only for a while. */
const PAUSES_BEFORE_REPEATING = [3000, 5000, 10_000, 15_000, 20_000]

type Refresh = {refreshToken: string; succeeded: Promise<boolean>}

let pending: Refresh | undefined
let repetitionTimer: ReturnType<typeof setTimeout> | undefined
/** Whatever was asked for in the meantime was refused. */
let areTokensLate = false
let onAuthFailure: (() => void) | undefined
let isSessionStored = () => false

// Timers rest while the app is away, and the service may have forgotten the token by the return.
onAppStateChange(isActive => {
  if (!isActive && areTokensLate && tokenStore.get().refreshToken) void refreshTokens()
})

/** The one function that runs when the session can no longer be renewed. */
export function setAuthFailureHandler(handler: () => void) {
  onAuthFailure = handler
}

/** Hands over what tells whether the tokens in the store are those of the user of this tab. */
export function setStoredSessionCheck(check: () => boolean) {
  isSessionStored = check
}

/** Exchanges the refresh token for a new pair. Callers in the meantime share one request. */
export function refreshTokens(repetition = 0): Promise<boolean> {
  const {refreshToken} = tokenStore.get()
  if (!refreshToken) {
    onAuthFailure?.()
    return Promise.resolve(false)
  }
  // A refresh of an earlier session says nothing about this one.
  if (pending?.refreshToken === refreshToken) return pending.succeeded

  const refresh: Refresh = {
    refreshToken,
    succeeded: exchange(refreshToken, repetition).finally(() => {
      if (pending === refresh) pending = undefined
    }),
  }
  pending = refresh
  return refresh.succeeded
}

async function exchange(refreshToken: string, repetition: number): Promise<boolean> {
  const outcome = await requestTokens(refreshToken)
  // Who signed out or in meanwhile has other tokens, or none, and keeps them.
  const isStillHeld = () => tokenStore.get().refreshToken === refreshToken
  if (!isStillHeld()) return false

  if (outcome === 'unreachable') {
    areTokensLate = true
    repeatLater(refreshToken, repetition)
    return false
  }
  if (outcome === 'refused') {
    // Each token works once, and another tab may have been first.
    if (isSessionStored() && (await tokenStore.catchUp())) return true
    if (!isStillHeld()) return false
    tokenStore.clear()
    onAuthFailure?.()
    return false
  }
  tokenStore.set(outcome)
  if (areTokensLate) tellServiceReturn()
  areTokensLate = false
  return true
}

function repeatLater(refreshToken: string, repetition: number) {
  clearTimeout(repetitionTimer)
  const pause = PAUSES_BEFORE_REPEATING[repetition]
  if (pause === undefined) return
  repetitionTimer = setTimeout(() => {
    if (tokenStore.get().refreshToken === refreshToken) void refreshTokens(repetition + 1)
  }, pause)
}

/** Goes past the GraphQL client, whose operations wait for the outcome. */
async function requestTokens(refreshToken: string): Promise<TokenPair | 'refused' | 'unreachable'> {
  if (!API_URL) return 'unreachable'
  try {
    const response = await apiFetch(API_URL, {
      method: 'POST',
      headers: REQUEST_HEADERS,
      body: JSON.stringify({
        query: RefreshAccessTokenDocument.text,
        variables: {input: {refreshToken}},
      }),
    })
    return judge(response.status, await response.text())
  } catch {
    return 'unreachable'
  }
}

type RefreshAnswer = {
  errors?: ({extensions?: {code?: unknown}} | null)[]
  data?: {auth?: {refreshAccessToken?: {accessToken?: unknown; refreshToken?: unknown}}}
}

/** The service's codes for trouble of its own. */
const PASSING_TROUBLE: readonly unknown[] = ['INTERNAL', 'MAINTENANCE', 'RATE_LIMITED']

/** A refusal ends the session; trouble of the service or of the way there does not. */
function judge(status: number, text: string) {
  if (status >= 500) return 'unreachable'
  const answer = parse(text)
  const errors = Array.isArray(answer?.errors) ? answer.errors : []
  if (errors.some(error => PASSING_TROUBLE.includes(error?.extensions?.code))) return 'unreachable'
  if (errors.length > 0) return 'refused'
  // Login pages of a Wi-Fi and firewalls answer in the service's place, but not in JSON.
  const isPage = answer === undefined && text.trim() !== ''
  if (status === 401 || ([400, 403].includes(status) && !isPage)) return 'refused'
  if (status < 200 || status > 299 || answer === undefined) return 'unreachable'

  const {accessToken, refreshToken} = answer?.data?.auth?.refreshAccessToken ?? {}
  const isPair = isToken(accessToken) && isToken(refreshToken)
  return isPair ? {accessToken, refreshToken} : 'refused'
}

function parse(text: string): RefreshAnswer | null | undefined {
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}

function isToken(value: unknown): value is string {
  return typeof value === 'string' && value !== ''
}
