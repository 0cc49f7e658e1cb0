import {useEffect, useEffectEvent, useRef} from 'react'
import {watchNetwork} from './network'

/** Runs the callback each time the phone is back online; a return while disabled is let pass. */
export function useRunOnReconnect(callback: () => void, enabled = true) {
  const wasOffline = useRef(false)
  const follow = useEffectEvent((isOffline: boolean) => {
    const isBack = wasOffline.current && !isOffline
    wasOffline.current = isOffline
    if (isBack && enabled) callback()
  })
  useEffect(() => watchNetwork(isOffline => follow(isOffline)), [])
}
