import {useEffect, useRef} from 'react'
import type {PressableInstance} from 'react-native'
import {readFirst} from '@/ui/top-layer'

/** The `ref` of the button that opens a search: there, keys and screen readers go on afterwards. */
export function useSearchButton(isSearching: boolean) {
  const button = useRef<PressableInstance>(null)
  const wasSearching = useRef(false)
  useEffect(() => {
    const hasEnded = wasSearching.current && !isSearching
    wasSearching.current = isSearching
    if (hasEnded) return readFirst(button.current)
  }, [isSearching])
  return button
}
