import {startTransition, useEffect, useState} from 'react'
import {whenIdle} from './whenIdle'

/** False until the first pictures are through, for all that nobody sees before. */
export function useHasSettled(): boolean {
  const [hasSettled, setSettled] = useState(false)
  useEffect(() => whenIdle(() => startTransition(() => setSettled(true))), [])
  return hasSettled
}
