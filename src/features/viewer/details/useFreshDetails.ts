import {useEffect, useRef, useState} from 'react'
import {useRunOnReconnect} from '@/platform/connection/useRunOnReconnect'
import type {ViewerElement} from '@/ui/opening'
import {isElementKnown, readElementDetails} from './elementDetails'
import {detailsOfTile} from './useShownDetails'

/** Reads the element anew whenever it comes on screen, as it may have changed since. */
export function useFreshDetails(tile: ViewerElement) {
  const elementId = tile.id
  const [attempt, setAttempt] = useState(0)
  const [failedAttempt, setFailedAttempt] = useState<number | null>(null)
  const hasFailed = failedAttempt === attempt
  /** Failures take nothing away from what the screen shows already. */
  const hasShownAny = useRef(detailsOfTile(tile) !== null)

  useEffect(() => {
    let isOnScreen = true
    readElementDetails(elementId)
      .catch(() => {})
      .finally(() => {
        if (!isOnScreen) return
        hasShownAny.current ||= isElementKnown(elementId)
        if (!hasShownAny.current) setFailedAttempt(attempt)
      })
    return () => {
      isOnScreen = false
    }
  }, [elementId, attempt])

  const retry = () => setAttempt(attempt + 1)
  useRunOnReconnect(() => {
    if (!isElementKnown(elementId)) retry()
  })
  return {hasFailed, retry}
}
