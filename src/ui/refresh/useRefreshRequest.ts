import {useEffect, useRef} from 'react'
import {useSharedValue} from 'react-native-reanimated'

/** A caller that has not said by then that it refreshes will not say so any more. */
const REFRESH_SETTLE_DELAY_MS = 160

/** Asks the caller for a refresh, and knows, also on the UI thread, whether one is under way. */
export function useRefreshRequest(isRefreshing: boolean, onRefresh?: () => unknown) {
  const isRefreshingSv = useSharedValue(isRefreshing)
  const isRefreshPendingSv = useSharedValue(false)
  const hasReported = useRef(false)
  const latestRequest = useRef(0)
  const settleTimer = useRef<ReturnType<typeof setTimeout>>(undefined)

  // From its first report on, the caller's own state says how long the refresh takes.
  useEffect(() => {
    isRefreshingSv.set(isRefreshing)
    if (!isRefreshing && !hasReported.current) return
    hasReported.current = isRefreshing
    clearTimeout(settleTimer.current)
    isRefreshPendingSv.set(false)
  }, [isRefreshing, isRefreshingSv, isRefreshPendingSv])

  useEffect(
    () => () => {
      latestRequest.current += 1
      clearTimeout(settleTimer.current)
    },
    [],
  )

  async function requestRefresh() {
    latestRequest.current += 1
    const request = latestRequest.current
    hasReported.current = false
    clearTimeout(settleTimer.current)
    try {
      await onRefresh?.()
    } catch {
      // Whoever refreshes tells of failures; here they end the wait like a success.
    }
    if (request !== latestRequest.current || hasReported.current) return
    settleTimer.current = setTimeout(() => isRefreshPendingSv.set(false), REFRESH_SETTLE_DELAY_MS)
  }

  return {isRefreshingSv, isRefreshPendingSv, requestRefresh}
}
