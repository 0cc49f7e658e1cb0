import {useEffect, useState} from 'react'

/** Follows the value once that has rested for the delay. */
export function useDebounce<Value>(value: Value, delay = 300): {debouncedValue: Value} {
  const [debouncedValue, setDebouncedValue] = useState(value)

  useEffect(() => {
    const timer = setTimeout(() => setDebouncedValue(() => value), delay)
    return () => clearTimeout(timer)
  }, [value, delay])

  return {debouncedValue}
}
