import {API_URLS, ENDPOINT_BLOCK} from '@/platform/config'
import {noteRequest} from '@/platform/connection/serviceReturn'
import {getStorage} from '@/platform/storage'
import {originOf, replacePrefix} from './addresses'
import {EndpointPool} from './EndpointPool'
import {fetchWithTimeout} from './fetchWithTimeout'

export const apiPool =
  API_URLS.length > 0
    ? new EndpointPool({
        name: 'api',
        urls: API_URLS,
        storage: getStorage('endpoints'),
        probe: async (url, signal) => {
          const origin = originOf(url)
          if (ENDPOINT_BLOCK.includes(origin)) return false
          const {status} = await fetch(`${origin}/healthz`, {signal})
          return status === 200
        },
      })
    : undefined

export function currentApiUrl(): string | undefined {
  return apiPool?.current
}

/** Resolves when it is certain which endpoint to use. */
export async function apiSettled(): Promise<void> {
  await apiPool?.settled
}

export async function apiFetch(
  url: string,
  init: RequestInit = {},
  timeoutMs?: number,
): Promise<Response> {
  try {
    const response = await fetchFromPool(url, init, timeoutMs)
    noteRequest(!isGatewayFailure(response.status) && response.status !== 503)
    return response
  } catch (error) {
    if (!init.signal?.aborted) noteRequest(false)
    throw error
  }
}

/** Sends a request for the primary endpoint to the current one, and counts how that went. */
async function fetchFromPool(url: string, init: RequestInit, timeoutMs?: number) {
  if (!apiPool?.canSwitch) return fetchWithTimeout(url, init, timeoutMs)

  await apiPool.settled
  const endpoint = apiPool.current
  try {
    const target = replacePrefix(url, apiPool.primary, endpoint)
    const response = await fetchUnlessBlocked(target, init, timeoutMs)
    if (isGatewayFailure(response.status)) apiPool.reportFailure(endpoint)
    else apiPool.reportSuccess(endpoint)
    return response
  } catch (error) {
    if (!init.signal?.aborted) apiPool.reportFailure(endpoint)
    throw error
  }
}

async function fetchUnlessBlocked(url: string, init: RequestInit, timeoutMs?: number) {
  const origin = originOf(url)
  if (ENDPOINT_BLOCK.includes(origin)) throw new TypeError(`[endpoints] 模拟封锁 ${origin}`)
  return fetchWithTimeout(url, init, timeoutMs)
}

/** The endpoint is there, but nobody behind it; a 500 or 503 is the service's own answer. */
function isGatewayFailure(status: number): boolean {
  return status === 502 || status === 504 || (status >= 520 && status <= 530)
}
