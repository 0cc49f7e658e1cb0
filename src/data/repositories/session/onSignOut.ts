const cleaners = new Set<() => void>()

/**
 * Registers what a feature forgets when its user leaves, by hand or because the session expired.
 * Call it beside the store that it cleans.
 */
export function onSignOut(clean: () => void) {
  cleaners.add(clean)
}

export function forgetUser() {
  for (const clean of cleaners) {
    try {
      clean()
    } catch (error) {
      // One feature's trouble must not keep another's traces.
      console.warn('Could not clean up after sign-out', error)
    }
  }
}
