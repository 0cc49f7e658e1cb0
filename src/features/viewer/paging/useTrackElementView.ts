import {useEffect} from 'react'
import {repositories} from '@/data/repositories/repositories'
import {onAppStateChange} from '@/platform/device'
import type {ViewedFrom} from '../useViewer'

/** Tells the service which elements the user has looked at, and for how long. */
export function useTrackElementView(elementId: string, {source, slateId, contextId}: ViewedFrom) {
  useEffect(() => {
    if (!elementId) return
    repositories.element.recordView(elementId, source, slateId, contextId).catch(() => {})
    let lookingSince: number | null = Date.now()

    function stopLooking() {
      if (lookingSince === null) return
      const viewTime = Date.now() - lookingSince
      lookingSince = null
      repositories.element
        .recordEvent({
          elementId,
          eventType: 'ELEMENT_VIEWED',
          viewTime,
          userInteractionSource: source,
          slateId,
          contextId,
        })
        .catch(() => {})
    }

    const stopListening = onAppStateChange(isActive => {
      if (isActive) lookingSince ??= Date.now()
      else stopLooking()
    })
    return () => {
      stopListening()
      stopLooking()
    }
  }, [elementId, source, slateId, contextId])
}
