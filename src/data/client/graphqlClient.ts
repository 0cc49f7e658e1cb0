import {composeExchanges, createClient, fetchExchange, type Client, type Exchange} from '@urql/core'
import {API_URL, DATA_SOURCE, USES_API, USES_MOCK, dataSourceFor} from '@/platform/config'
import {getStorage} from '@/platform/storage'
import {authenticationExchange} from './auth/authenticationExchange'
import {getOperationName} from './auth/authRules'
import {REQUEST_HEADERS} from './auth/clientIdentity'
import {refreshTokens} from './auth/refreshTokens'
import {tokenStore} from './auth/tokenStore'
import {fastCacheConfig} from './cache/fastCacheConfig'
import {fastCacheExchange} from './cache/fastCacheExchange'
import {apiFetch} from './endpoints/apiEndpoints'
import {mediaOriginExchange} from './exchanges/mediaOriginExchange'
import {ownMutationKeys} from './exchanges/ownMutationKeys'
import {persistedExchange} from './exchanges/persistedExchange'
import {splitExchange} from './exchanges/splitExchange'
import {timingExchange} from './exchanges/timingExchange'
import {getMockBackend} from './mockBackend'

/** The shared client; the version grows each time that a new one takes its place. */
export type ClientSnapshot = {client: Client; version: number}

let snapshot: ClientSnapshot | undefined
const listeners = new Set<() => void>()

export function getGraphQLClient(): Client {
  return getGraphQLClientSnapshot().client
}

export function getGraphQLClientSnapshot(): ClientSnapshot {
  snapshot ??= {client: buildClient(), version: 0}
  return snapshot
}

export function subscribeToGraphQLClientChanges(listener: () => void): () => void {
  listeners.add(listener)
  return () => {
    listeners.delete(listener)
  }
}

/** Starts anew with an empty cache, so that nothing of one user shows up for the next. */
export function clearGraphQLCache() {
  emptyLegacyCache()
  snapshot = {client: buildClient(), version: (snapshot?.version ?? 0) + 1}
  for (const listener of listeners) listener()
}

/** Renews the tokens that the client sends, before the service refuses them. @public */
export async function refreshGraphQLAuth() {
  if (!USES_API || !snapshot) return
  await tokenStore.whenReady()
  await refreshTokens()
}

/** Earlier versions kept answers on the phone. */
function emptyLegacyCache() {
  const legacyCache = getStorage('graphql-cache')
  for (const key of legacyCache.getAllKeys()) legacyCache.remove(key)
}

function buildClient(): Client {
  const isInUse = () => snapshot?.client === client
  const client: Client = createClient({
    url: API_URL ?? 'https://service.invalid/graphql',
    fetch: apiFetch as typeof fetch,
    preferGetMethod: false,
    fetchOptions: {method: 'POST', headers: REQUEST_HEADERS},
    exchanges: [mediaOriginExchange, fastCacheExchange(fastCacheConfig), transport(isInUse)],
  })
  return client
}

function transport(isInUse: () => boolean): Exchange {
  if (!USES_MOCK) return serviceExchange(isInUse)
  const {exchange: mockExchange, domainOf} = getMockBackend()
  if (!USES_API) return mockExchange

  return splitExchange(
    operation => {
      const domain = operation.context.domain ?? domainOf(getOperationName(operation) ?? '')
      const source = domain === undefined ? DATA_SOURCE : dataSourceFor(domain)
      return source === 'api'
    },
    serviceExchange(isInUse),
    mockExchange,
  )
}

function serviceExchange(isInUse: () => boolean): Exchange {
  return composeExchanges([
    timingExchange,
    persistedExchange,
    ownMutationKeys,
    authenticationExchange(isInUse),
    fetchExchange,
  ])
}
