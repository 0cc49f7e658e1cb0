import {useEffect, useEffectEvent, useRef} from 'react'
import {watchNetwork} from './network'
import {onServiceReturn} from './serviceReturn'

/** Runs the callback each time the phone or the service is back; a return while disabled is let pass. */
export function useRunOnReconnect(callback: () => void, enabled = true) {
  const wasOffline = useRef(false)
  const run = useEffectEvent(() => {
    if (enabled) callback()
  })
  const follow = useEffectEvent((isOffline: boolean) => {
    const isBack = wasOffline.current && !isOffline
    wasOffline.current = isOffline
    if (isBack) run()
  })
  useEffect(() => watchNetwork(isOffline => follow(isOffline)), [])
  useEffect(() => onServiceReturn(() => run()), [])
}
