const DOUBLE_TAP_MS = 300

/** The second of two quick taps would close the sheet that the first has opened. */
export function ignoreSecondTap() {
  const listening = new AbortController()
  function keepFromSheet(event: Event) {
    const isInside = event.target instanceof Element && event.target.closest('[role="dialog"]')
    if (!isInside) event.stopImmediatePropagation()
  }
  addEventListener('pointerdown', keepFromSheet, {capture: true, signal: listening.signal})
  setTimeout(() => listening.abort(), DOUBLE_TAP_MS)
}
