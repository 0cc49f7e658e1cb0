import {useEffect, useEffectEvent} from 'react'
import {useSheetStore} from '@/ui/sheets'

const TAP_RATIOS: Record<string, number> = {ArrowLeft: 0, ArrowRight: 1}

/** They do what taps at the edges do, unless a sheet or what has the focus needs them. */
export function useArrowKeys(isFocused: boolean, navigateByTapRatio: (ratio: number) => void) {
  const onKey = useEffectEvent(({key, defaultPrevented}: KeyboardEvent) => {
    const ratio = TAP_RATIOS[key]
    const isFree = !defaultPrevented && useSheetStore.getState().openSheetCount === 0
    if (ratio !== undefined && isFree) navigateByTapRatio(ratio)
  })

  useEffect(() => {
    if (!isFocused) return
    const listening = new AbortController()
    window.addEventListener('keydown', event => onKey(event), {signal: listening.signal})
    return () => listening.abort()
  }, [isFocused])
}
