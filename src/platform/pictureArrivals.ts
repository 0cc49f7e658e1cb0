import {useCallback, useSyncExternalStore} from 'react'

// On phones, prefetches and image views load pictures in ways of their own, and would load many twice.

/** The latest prefetch of each picture under way, by cache key. */
const arrivals = new Map<string, Promise<void>>()
/** The views of each picture, which want to hear of its arrival. */
const views = new Map<string, Set<() => void>>()

/**
 * Leaves a picture alone that a view is loading already. Once a view waits for it, it can no longer
 * be called off.
 */
export async function bringPicture(
  cacheKey: string,
  fetchPicture: (signal: AbortSignal) => Promise<void>,
  signal?: AbortSignal,
) {
  if (views.has(cacheKey)) return
  const fetching = new AbortController()
  signal?.addEventListener('abort', () => {
    if (!views.has(cacheKey)) fetching.abort()
  })
  const arrival = fetchPicture(fetching.signal)
  arrivals.set(cacheKey, arrival)
  try {
    await arrival
  } finally {
    if (arrivals.get(cacheKey) === arrival) {
      arrivals.delete(cacheKey)
      views.get(cacheKey)?.forEach(tell => tell())
    }
  }
}

/** Whether a prefetch is bringing the picture, so that its view should wait. */
export function useIsArriving(cacheKey: string): boolean {
  const subscribe = useCallback(
    (tell: () => void) => {
      const listeners = views.get(cacheKey) ?? new Set()
      views.set(cacheKey, listeners.add(tell))
      return () => {
        listeners.delete(tell)
        if (listeners.size === 0) views.delete(cacheKey)
      }
    },
    [cacheKey],
  )
  return useSyncExternalStore(subscribe, () => arrivals.has(cacheKey))
}
