import {useRef} from 'react'

const GUARD_MS = 400

/** For lists whose items move up when one is taken away: a second tap would take the next. */
export function useRemovalGuard() {
  const lastAt = useRef(0)

  return function mayRemove(): boolean {
    const now = Date.now()
    if (now - lastAt.current < GUARD_MS) return false
    lastAt.current = now
    return true
  }
}
