import {useRef, useState} from 'react'

/** Runs a task unless the last one is still under way, as after a second tap. */
export function useOneAtATime() {
  const [isBusy, setBusy] = useState(false)
  // The state is a frame late for quick fingers.
  const isRunning = useRef(false)

  async function run(task: () => Promise<void>) {
    if (isRunning.current) return
    isRunning.current = true
    setBusy(true)
    try {
      await task()
    } finally {
      isRunning.current = false
      setBusy(false)
    }
  }

  return {isBusy, run: (task: () => Promise<void>) => void run(task)}
}
