import {useEffect, useEffectEvent} from 'react'
import {useSheetStore} from '@/ui/sheets'

const TAP_RATIOS: Record<string, number> = {ArrowLeft: 0, ArrowRight: 1}

/** They do what taps at the edges do, unless somebody else needs them. */
export function useArrowKeys(isFocused: boolean, navigateByTapRatio: (ratio: number) => void) {
  const onKey = useEffectEvent((event: KeyboardEvent) => {
    const ratio = TAP_RATIOS[event.key]
    // With these, they go through the browser's history.
    const isTaken = event.defaultPrevented || event.altKey || event.metaKey
    if (ratio === undefined || isTaken || isCovered()) return
    // Browsers would turn the pages of the screen below, too.
    event.preventDefault()
    navigateByTapRatio(ratio)
  })

  useEffect(() => {
    if (!isFocused) return
    const listening = new AbortController()
    window.addEventListener('keydown', event => onKey(event), {signal: listening.signal})
    return () => listening.abort()
  }, [isFocused])
}

function isCovered() {
  const hasDialog = document.querySelector('[aria-modal="true"]') !== null
  return hasDialog || useSheetStore.getState().openSheetCount > 0
}
