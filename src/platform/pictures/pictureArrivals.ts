import {useCallback, useSyncExternalStore} from 'react'
import {awaitNetwork, isOffline} from '../connection/network'

// On phones, prefetches and image views load pictures in ways of their own, and would load many twice.

/** A bad network cuts single pictures off; others will never come. */
const PAUSES_BEFORE_REPEATING = [1000, 5000, 15_000]

/** What the views of each picture wait for at the moment, by cache key. */
const arrivals = new Map<string, Promise<void>>()
/** The views of each picture, which want to hear of its arrival. */
const views = new Map<string, Set<() => void>>()
/** How often the views of each picture have tried again. */
const repetitions = new Map<string, number>()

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

/** For a picture that failed: its views try again with the next network or, if there is one, a few times. */
export async function bringAgain(cacheKey: string) {
  if (await isOffline()) return holdViews(cacheKey, awaitNetwork())
  // Another view of it may have failed too.
  if (arrivals.has(cacheKey)) return
  const repetition = repetitions.get(cacheKey) ?? 0
  const pause = PAUSES_BEFORE_REPEATING[repetition]
  if (pause === undefined) return
  repetitions.set(cacheKey, repetition + 1)
  await holdViews(cacheKey, new Promise(resolve => setTimeout(resolve, pause)))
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
        if (listeners.size > 0) return
        views.delete(cacheKey)
        // Whoever comes next need not wait for the next try.
        if (repetitions.delete(cacheKey)) arrivals.delete(cacheKey)
      }
    },
    [cacheKey],
  )
  return useSyncExternalStore(subscribe, () => arrivals.has(cacheKey))
}
