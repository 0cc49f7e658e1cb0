import {ENDPOINT_BLOCK, MEDIA_ORIGINS} from '@/platform/config'
import {getStorage} from '@/platform/storage'
import {originOf, replacePrefix, rewriteDeep} from './addresses'
import {apiPool} from './apiEndpoints'
import {EndpointPool} from './EndpointPool'

const ERROR_WINDOW_MS = 30_000
const ERRORS_BEFORE_RACE = 5

export const mediaPool =
  MEDIA_ORIGINS.length > 0
    ? new EndpointPool({
        name: 'media',
        urls: MEDIA_ORIGINS.map(originOf),
        storage: getStorage('endpoints'),
        probe: async (origin, signal) => {
          if (ENDPOINT_BLOCK.includes(origin)) return false
          const {status} = await fetch(`${origin}/media/_probe?t=${Date.now()}`, {signal})
          return status < 500
        },
      })
    : undefined

// Whatever cut the app off from one endpoint often cuts off the pictures too.
apiPool?.subscribe(() => void mediaPool?.race())

/** The address under which a picture or video can be had now. */
export function mediaUrl<Url extends string | null | undefined>(url: Url): Url | string {
  return mediaPool ? moveToOrigin(url, mediaPool.current) : url
}

/** The address that stays the same whatever origin serves it: a key for caches. */
export function canonicalMediaUrl<Url extends string | null | undefined>(url: Url): Url | string {
  return mediaPool ? moveToOrigin(url, mediaPool.primary) : url
}

function moveToOrigin<Url extends string | null | undefined>(url: Url, target: string) {
  if (!url || !mediaPool?.canSwitch) return url
  for (const origin of mediaPool.all) {
    const moved = replacePrefix(url, origin, target)
    if (moved !== url) return moved
  }
  return url
}

/** The service names the primary origin in its answers. */
export function rewriteMediaDeep<Data>(data: Data): Data {
  return mediaPool ? rewriteDeep(data, mediaPool.primary, mediaPool.current) : data
}

let recentErrors: number[] = []

/** Notes that a picture or video could not be loaded; several in a short time start a race. */
export function reportMediaError() {
  if (!mediaPool?.canSwitch) return
  const now = Date.now()
  recentErrors = [...recentErrors.filter(time => now - time < ERROR_WINDOW_MS), now]
  if (recentErrors.length < ERRORS_BEFORE_RACE) return
  recentErrors = []
  void mediaPool.race()
}

/** Looks for the best endpoints at the app's start. */
export function startEndpointProbes() {
  for (const pool of [apiPool, mediaPool]) {
    if (pool?.canSwitch) void pool.race()
  }
}
