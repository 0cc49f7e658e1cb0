import {useEffect, useEffectEvent, useRef} from 'react'
import {useNetworkState} from './network'

/** Runs the callback each time the phone is back online; a return while disabled is let pass. */
export function useRunOnReconnect(callback: () => void, enabled = true) {
  const {isConnected} = useNetworkState()
  // While the system has not answered, the phone counts as online.
  const isOffline = isConnected === false
  const wasOffline = useRef(false)
  const run = useEffectEvent(callback)

  useEffect(() => {
    if (enabled && wasOffline.current && !isOffline) run()
    wasOffline.current = isOffline
  }, [enabled, isOffline])
}
