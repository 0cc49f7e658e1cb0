import {useEffect, useEffectEvent} from 'react'
import {watchNetwork} from './network'
import {onServiceReturn} from './serviceReturn'

/** Runs the callback each time the phone or the service is back; a return while disabled is let pass. */
export function useRunOnReconnect(callback: () => void, enabled = true) {
  const run = useEffectEvent(callback)

  useEffect(() => {
    if (!enabled) return
    let wasOffline = false
    const stopWatching = watchNetwork(isOffline => {
      const isBack = wasOffline && !isOffline
      wasOffline = isOffline
      if (isBack) run()
    })
    const ignoreService = onServiceReturn(() => run())
    return () => {
      stopWatching()
      ignoreService()
    }
  }, [enabled])
}
