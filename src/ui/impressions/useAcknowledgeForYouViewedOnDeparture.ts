import {type RefObject, useCallback, useEffect, useRef} from 'react'
import {repositories} from '@/data/repositories/repositories'
import {onAppStateChange} from '@/platform/device'
import type {ViewableItemsReport} from '@/ui/lists'

const RESTING_MS = 5_000

type Progress = {
  furthest: {index: number; elementId: string} | null
  lastSent: string | null
  timer?: ReturnType<typeof setTimeout>
}

/** Tells the service how far into the feed the user has come, once they rest there or leave. */
export function useAcknowledgeForYouViewedOnDeparture<Item extends {id: string}>(
  active: boolean,
  /** Another key stands for a feed that starts anew. */
  resetKey: string | undefined,
): ViewableItemsReport<Item> {
  const progress = useRef<Progress>({furthest: null, lastSent: null})

  // While cleaning up, as the list may report the new feed before this component's effects run.
  useEffect(
    () => () => {
      acknowledge(progress)
      progress.current.furthest = null
    },
    [resetKey],
  )

  useEffect(() => {
    if (!active) return
    const stopListening = onAppStateChange(isActive => !isActive && acknowledge(progress))
    return () => {
      stopListening()
      acknowledge(progress)
    }
  }, [active])

  return useCallback(({viewableItems}) => {
    const before = progress.current.furthest
    for (const {item, index} of viewableItems) {
      if (index == null || index <= (progress.current.furthest?.index ?? -1)) continue
      progress.current.furthest = {index, elementId: item.id}
    }
    if (progress.current.furthest === before) return
    clearTimeout(progress.current.timer)
    progress.current.timer = setTimeout(acknowledge, RESTING_MS, progress)
  }, [])
}

function acknowledge(progress: RefObject<Progress>) {
  clearTimeout(progress.current.timer)
  const elementId = progress.current.furthest?.elementId
  if (!elementId || elementId === progress.current.lastSent) return
  progress.current.lastSent = elementId
  repositories.feed.acknowledgeForYouViewed(elementId).catch(() => {
    progress.current.lastSent = null
  })
}
