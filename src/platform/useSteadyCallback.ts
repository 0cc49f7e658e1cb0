import {useInsertionEffect, useRef, useState} from 'react'

type Callback = (...parameters: any[]) => unknown

/**
 * Always the same function, which does what the latest render says. For gestures, scroll reactions and
 * grids, which would begin anew with another one.
 */
export function useSteadyCallback<Steady extends Callback>(callback: Steady): Steady {
  return useSteadyCallbacks({callback}).callback
}

/** The same for several at once: always the same object with the same functions. */
export function useSteadyCallbacks<Callbacks extends {[name: string]: Callback}>(
  callbacks: Callbacks,
): Callbacks {
  const latest = useRef(callbacks)
  useInsertionEffect(() => {
    latest.current = callbacks
  })
  const [steady] = useState(() => {
    const call =
      (name: string) =>
      (...parameters: unknown[]) =>
        latest.current[name]?.(...parameters)
    return Object.fromEntries(Object.keys(callbacks).map(name => [name, call(name)]))
  })
  return steady as Callbacks
}
