import {useState} from 'react'

/** The value, or the last that there was: for what goes on showing it while it leaves. */
export function useLastPresent<Value>(value: Value | null): Value | null {
  const [last, setLast] = useState({value})
  if (value !== null && value !== last.value) setLast({value})
  return value ?? last.value
}
