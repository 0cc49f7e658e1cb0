import {useEffect, useEffectEvent, useRef} from 'react'

/** Runs the callback with every other value, and not with the first. */
export function useRunOnChange(value: string | number | undefined, callback: () => void) {
  const knownValue = useRef(value)
  const run = useEffectEvent(callback)

  useEffect(() => {
    if (value === knownValue.current) return
    knownValue.current = value
    run()
  }, [value])
}
