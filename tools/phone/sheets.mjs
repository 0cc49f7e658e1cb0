const RISE_MS = 200
const LEAVE_MS = 50
const after = duration => new Promise(resolve => setTimeout(resolve, duration))

/** Sheets rise and leave, and tell of it as those of the library do. */
export function createSheets(tell) {
  /** By sheet: ends the wait of whoever has it rise. */
  const shown = new Map()

  async function present(tag) {
    const interruption = new Promise(resolve => shown.set(tag, resolve))
    await after(0)
    tell(tag, 'topWillPresent')
    await Promise.race([after(RISE_MS), interruption])
    if (shown.has(tag)) tell(tag, 'topDidPresent')
  }

  async function dismiss(tag) {
    const interrupt = shown.get(tag)
    if (!interrupt) return
    shown.delete(tag)
    interrupt()
    tell(tag, 'topWillDismiss')
    await after(LEAVE_MS)
    tell(tag, 'topDidDismiss')
  }

  return {
    presentByRef: present,
    async resizeByRef() {},
    dismissByRef: dismiss,
    handleBackPress: dismiss,
  }
}
