import {useIsFocused} from '@react-navigation/native'
import {useEffect, useEffectEvent} from 'react'
import {useGlobalSearchRequestStore} from './globalSearch'

/** Takes over what another page wants to have searched; the newest search page does it. */
export function usePendingSearch(search: (searchTerm: string) => void) {
  const isFocused = useIsFocused()
  const request = useGlobalSearchRequestStore(state => state.pendingRequest)
  const searchFor = useEffectEvent(search)

  useEffect(() => {
    if (!isFocused || !request) return
    const timer = setTimeout(() => {
      useGlobalSearchRequestStore.getState().clearPendingRequest(request)
      searchFor(request.searchTerm)
    }, 0)
    return () => clearTimeout(timer)
  }, [isFocused, request])
}
