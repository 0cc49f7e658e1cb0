import {useCallback, useLayoutEffect, useRef, useState} from 'react'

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

/** The same for several at once: always the same object with the same functions. */
export function useSteadyCallbacks<Callbacks extends {[name: string]: (...args: any[]) => unknown}>(
  callbacks: Callbacks,
): Callbacks {
  const latest = useRef(callbacks)
  useLayoutEffect(() => {
    latest.current = callbacks
  })
  const [steady] = useState(() => {
    const call =
      (name: string) =>
      (...args: unknown[]) =>
        latest.current[name]?.(...args)
    return Object.fromEntries(Object.keys(callbacks).map(name => [name, call(name)]))
  })
  return steady as Callbacks
}
