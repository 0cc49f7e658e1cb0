import {DOUBLE_TAP_MS} from '@/platform/touch-and-keys/doubleTap'

/** The second of two quick taps would close the sheet that the first has opened. */
export function ignoreSecondTap() {
  // A sheet that comes back at once does so in the parts that were leaving.
  letPass(false)
  const listening = new AbortController()
  function keepFromSheet(event: Event) {
    const isInside = event.target instanceof Element && event.target.closest('[role="dialog"]')
    if (!isInside) event.stopImmediatePropagation()
  }
  addEventListener('pointerdown', keepFromSheet, {capture: true, signal: listening.signal})
  setTimeout(() => listening.abort(), DOUBLE_TAP_MS)
}

/** A leaving sheet stands in nobody's way, but keeps the second of two quick taps to itself. */
export function letTouchesPass() {
  setTimeout(() => letPass(true), DOUBLE_TAP_MS)
}

const LEAVING = `
  [data-vaul-overlay][data-state='closed'],
  [data-vaul-detached-wrapper]:has(> [data-state='closed'])
`

function letPass(isPassed: boolean) {
  for (const part of document.querySelectorAll<HTMLElement>(LEAVING)) part.inert = isPassed
}
