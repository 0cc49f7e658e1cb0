const LATEST_MS = 2_000

/** Runs the task when nothing more urgent is left to do. Returns how to call it off. */
export function whenIdle(task: () => void): () => void {
  // Safari has no idle callbacks.
  if (typeof requestIdleCallback === 'undefined') {
    const timer = setTimeout(task, 1)
    return () => clearTimeout(timer)
  }
  const request = requestIdleCallback(task, {timeout: LATEST_MS})
  return () => cancelIdleCallback(request)
}
