import {useEffect, useEffectEvent, useRef} from 'react'
import {useSteadyCallback} from './useSteadyCallback'

/** Does it at once, or as soon as the user is through with what it would disturb. */
export function usePutOff(action: () => void, isBusy: boolean): () => void {
  const isDue = useRef(false)
  const act = useEffectEvent(action)

  useEffect(() => {
    if (isBusy || !isDue.current) return
    isDue.current = false
    act()
  }, [isBusy])

  return useSteadyCallback(() => {
    if (isBusy) isDue.current = true
    else action()
  })
}
