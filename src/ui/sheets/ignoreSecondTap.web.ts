import {DOUBLE_TAP_MS} from '@/platform/touch-and-keys/doubleTap'

/** A second quick tap would close what the first has opened, or press what has come there. */
export function ignoreSecondTap() {
  const listening = new AbortController()
  const options = {capture: true, signal: listening.signal}
  function keepFromSheet(event: Event) {
    const isInside = event.target instanceof Element && event.target.closest('[role="dialog"]')
    if (!isInside) event.stopImmediatePropagation()
  }
  function keepSecond(click: MouseEvent) {
    if (click.detail > 1) click.stopImmediatePropagation()
  }
  addEventListener('pointerdown', keepFromSheet, options)
  addEventListener('click', keepSecond, options)
  setTimeout(() => listening.abort(), DOUBLE_TAP_MS)
}
