import {useCallback, useSyncExternalStore} from 'react'
import {awaitNetwork, isOffline} from '../network'

// On phones, prefetches and image views load pictures in ways of their own, and would load many twice.

/** What the views of each picture wait for at the moment, by cache key. */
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
  await holdViews(cacheKey, fetchPicture(fetching.signal))
}

/** For a picture that failed: if that was for want of a network, its views try again with the next. */
export async function bringOnceOnline(cacheKey: string) {
  if (await isOffline()) await holdViews(cacheKey, awaitNetwork())
}

async function holdViews(cacheKey: string, arrival: Promise<void>) {
  const tellViews = () => views.get(cacheKey)?.forEach(tell => tell())
  arrivals.set(cacheKey, arrival)
  tellViews()
  try {
    await arrival
  } finally {
    if (arrivals.get(cacheKey) === arrival) {
      arrivals.delete(cacheKey)
      tellViews()
    }
  }
}

/** Whether the picture is on its way, or cannot come yet, so that its view should wait. */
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
