import {useCallback, useLayoutEffect, useRef} from 'react'

/**
 * Always the same function, which does what the latest render says. For gestures, scroll reactions and
 * grids, which would begin anew with another one.
 */
export function useSteadyCallback<Parameters extends unknown[], Result>(
  callback: (...parameters: Parameters) => Result,
) {
  const latest = useRef(callback)
  useLayoutEffect(() => {
    latest.current = callback
  })
  return useCallback((...parameters: Parameters) => latest.current(...parameters), [])
}
