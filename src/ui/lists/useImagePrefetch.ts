import {NavigationContext} from '@react-navigation/native'
import {use, useEffect, useEffectEvent, useRef} from 'react'
import type {KeyedImage} from '@/platform/pictures/imageCache'
import {whenIdle} from '@/platform/whenIdle'
import {prefetch as prefetchToDisk} from '@/ui/images'

type Prefetch = (images: KeyedImage[], options: {signal: AbortSignal}) => unknown

export type ImagePrefetchOptions<Item> = {
  enabled?: boolean
  limit?: number
  startIndex?: number
  getUri: (item: Item) => string | KeyedImage | null | undefined
  prefetch?: Prefetch
  /** Waits until the app is idle. */
  defer?: boolean
}

/** Has the pictures of some items in the cache before they come into view. */
export function useImagePrefetch<Item>(
  items: readonly Item[],
  {
    enabled = true,
    limit = 6,
    startIndex = 0,
    getUri,
    prefetch = prefetchToDisk,
    defer = true,
  }: ImagePrefetchOptions<Item>,
) {
  const navigation = use(NavigationContext)
  const stopPrefetch = useRef(() => {})
  const load = useEffectEvent((images: KeyedImage[], signal: AbortSignal) => {
    if (!signal.aborted) void prefetch(images, {signal})
  })

  const images = items
    .slice(startIndex, startIndex + limit)
    .map(getUri)
    .map(target => (typeof target === 'string' ? {uri: target} : target))
    .filter(target => target?.uri)
  // As text, so that equal pictures of rebuilt items do not start anew.
  const wanted = JSON.stringify(images)

  useEffect(() => {
    const wantedImages: KeyedImage[] = JSON.parse(wanted)
    const isFocused = navigation?.isFocused() ?? true
    if (!enabled || wantedImages.length === 0 || !isFocused) return

    const controller = new AbortController()
    const start = () => load(wantedImages, controller.signal)
    const cancelStart = defer ? whenIdle(start) : undefined
    if (!defer) start()

    const stop = () => {
      cancelStart?.()
      controller.abort()
    }
    stopPrefetch.current = stop
    return stop
  }, [enabled, wanted, defer, navigation])

  useEffect(() => navigation?.addListener('blur', () => stopPrefetch.current()), [navigation])
}
