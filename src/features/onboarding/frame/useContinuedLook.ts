import {useEffect, useState} from 'react'

const COLOR_TRANSITION_MS = 200

/** Whether the last footer's button has come to look disabled. */
let lastLook = true

/**
 * Lets the buttons of all footers pass for a single one: each starts with the look of the last and
 * fades on from there.
 */
export function useContinuedLook(isDisabled: boolean, hasAppeared: boolean): boolean {
  const [inheritedLook] = useState(() => lastLook)

  useEffect(() => {
    const timer = setTimeout(() => {
      lastLook = isDisabled
    }, COLOR_TRANSITION_MS)
    return () => clearTimeout(timer)
  }, [isDisabled])

  return hasAppeared ? isDisabled : inheritedLook
}
