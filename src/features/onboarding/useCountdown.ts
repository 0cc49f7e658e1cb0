import {useEffect, useState} from 'react'

const SECOND_MS = 1000

/**
 * Seconds that run down to 0, and how to start them anew. They go by the clock: while the app is
 * away, say for the message with the code, its timers rest.
 */
export function useCountdown(initialSeconds: number) {
  const [{now, end}, setTime] = useState(() => startCountdown(initialSeconds))
  const left = Math.max(end - now, 0)

  useEffect(() => {
    if (left === 0) return
    const untilNextSecond = left % SECOND_MS || SECOND_MS
    const timer = setTimeout(() => setTime({now: Date.now(), end}), untilNextSecond)
    return () => clearTimeout(timer)
  }, [left, end])

  const start = (seconds: number) => setTime(startCountdown(seconds))
  return [Math.ceil(left / SECOND_MS), start] as const
}

function startCountdown(seconds: number) {
  const now = Date.now()
  return {now, end: now + seconds * SECOND_MS}
}
