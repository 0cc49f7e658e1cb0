import {useRef} from 'react'

const GUARD_MS = 400

/** For lists whose items move up when one is removed: a second tap was meant for the one before. */
export function useSecondTap() {
  const lastTap = useRef(0)

  /** Every other tap begins a wait of its own. */
  return function isSecondTap(): boolean {
    const now = Date.now()
    if (now - lastTap.current < GUARD_MS) return true
    lastTap.current = now
    return false
  }
}
