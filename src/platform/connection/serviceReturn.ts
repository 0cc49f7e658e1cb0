const listeners = new Set<() => void>()

/** Calls back when the service can be reached again though the phone was online all the while. */
export function onServiceReturn(listener: () => void): () => void {
  listeners.add(listener)
  return () => {
    listeners.delete(listener)
  }
}

export function tellServiceReturn() {
  for (const listener of listeners) listener()
}
