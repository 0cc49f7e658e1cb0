import {useFocusEffect} from '@react-navigation/native'
import {useCallback} from 'react'
import {useSteadyCallback} from '@/platform/useSteadyCallback'
import {useGlobalSearchRequestStore} from '@/ui/opening'

/** Takes over what another page wants to have searched; the newest search page does it. */
export function usePendingSearch(search: (searchTerm: string) => void) {
  const request = useGlobalSearchRequestStore(state => state.pendingRequest)
  const searchFor = useSteadyCallback(search)

  const takeOver = useCallback(() => {
    if (!request) return
    const timer = setTimeout(() => {
      useGlobalSearchRequestStore.getState().clearPendingRequest(request)
      searchFor(request.searchTerm)
    }, 0)
    return () => clearTimeout(timer)
  }, [request, searchFor])
  useFocusEffect(takeOver)
}
