import {useEffect, useState} from 'react'
import {useRunOnReconnect} from '@/platform/useRunOnReconnect'
import {readElementDetails, useElementDetails} from './elementDetails'

/** Reads the element anew whenever it comes on screen, as it may have changed since. */
export function useFreshDetails(elementId: string) {
  const isKnown = useElementDetails(elementId) !== undefined
  const [attempt, setAttempt] = useState(0)
  const [status, setStatus] = useState<'waiting' | 'ready' | 'failed'>('waiting')

  useEffect(() => {
    let isOnScreen = true
    readElementDetails(elementId).then(
      () => isOnScreen && setStatus('ready'),
      // Later failures take nothing away from what the screen shows already.
      () => isOnScreen && setStatus(before => (before === 'ready' ? before : 'failed')),
    )
    return () => {
      isOnScreen = false
    }
  }, [elementId, attempt])

  const hasFailed = status === 'failed' && !isKnown
  function retry() {
    setStatus('waiting')
    setAttempt(attempt + 1)
  }
  useRunOnReconnect(retry, hasFailed)
  return {hasFailed, retry}
}
