import {useEffect, useEffectEvent} from 'react'
import {onReconnect} from './network'

/** Runs the callback each time the phone or the service is back; a return while disabled is let pass. */
export function useRunOnReconnect(callback: () => void, enabled = true) {
  const run = useEffectEvent(callback)
  useEffect(() => (enabled ? onReconnect(() => run()) : undefined), [enabled])
}
