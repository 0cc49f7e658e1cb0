import {startTransition, useEffect, useState} from 'react'
import {whenIdle} from './whenIdle'

/**
 * False until the first pictures are through, for all that nobody sees before. What is opened sooner
 * stays from then on, as it has yet to leave and to act.
 */
export function useHasSettled(isOpen = false): boolean {
  const [hasSettled, setSettled] = useState(isOpen)
  if (isOpen && !hasSettled) setSettled(true)
  useEffect(() => whenIdle(() => startTransition(() => setSettled(true))), [])
  return hasSettled
}
