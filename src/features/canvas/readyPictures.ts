export type ReadyPictures = ReturnType<typeof createReadyPictures>

/** The elements whose pictures have come, or have failed to. */
export function createReadyPictures() {
  const elementIds = new Set<string>()
  const listeners = new Set<() => void>()
  let frame: number | undefined

  /** Many may come in one frame. */
  function tellSoon() {
    frame ??= requestAnimationFrame(() => {
      frame = undefined
      for (const listener of listeners) listener()
    })
  }

  return {
    has: (elementId: string) => elementIds.has(elementId),
    getCount: () => elementIds.size,

    add(elementId: string) {
      elementIds.add(elementId)
      tellSoon()
    },

    /** Tells of those that are there already, too. */
    subscribe(listener: () => void) {
      listeners.add(listener)
      tellSoon()
      return () => {
        listeners.delete(listener)
      }
    },
  }
}
