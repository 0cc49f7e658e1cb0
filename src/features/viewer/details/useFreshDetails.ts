import {useEffect, useRef, useState} from 'react'
import {persistently} from '@/data/client/lists/persistently'
import {useRunOnReconnect} from '@/platform/connection/useRunOnReconnect'
import {useRunOnReturn} from '@/platform/pages/useRunOnReturn'
import type {ViewerElement} from '@/ui/opening'
import {isElementKnown, isElementSaved, readElementDetails} from './elementDetails'
import {detailsOfTile} from './useShownDetails'

/** Reads the element anew whenever it comes on screen, as it may have changed since. */
export function useFreshDetails(tile: ViewerElement) {
  const elementId = tile.id
  const [attempt, setAttempt] = useState(0)
  const [failedAttempt, setFailedAttempt] = useState<number | null>(null)
  const hasFailed = failedAttempt === attempt
  /** Failures take nothing away from what the screen shows already. */
  const hasShownAny = useRef(isElementKnown(elementId) || detailsOfTile(tile) !== null)

  useEffect(() => {
    let isOnScreen = true
    const read = async () => {
      if (isOnScreen) await readElementDetails(elementId)
    }
    async function readFirst() {
      try {
        await read()
        hasShownAny.current = true
      } catch {
        if (isOnScreen) setFailedAttempt(attempt)
      }
    }
    // Where a picture is there already, the rest comes by itself: nobody is asked to try again.
    if (hasShownAny.current) persistently(read).catch(() => {})
    else void readFirst()
    return () => {
      isOnScreen = false
    }
  }, [elementId, attempt])

  const retry = () => setAttempt(attempt + 1)
  useRunOnReturn(() => {
    // It may have left its collection on a page above.
    if (isElementSaved(elementId)) retry()
  })
  useRunOnReconnect(() => {
    if (!isElementKnown(elementId)) retry()
  })
  return {hasFailed, retry}
}
