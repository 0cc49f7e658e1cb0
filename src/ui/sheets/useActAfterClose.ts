import {useEffect, useRef} from 'react'
import {afterSheetsDismissed} from './dismissals'

/** For what leads away from a sheet: closes it first and acts once it has gone. */
export function useActAfterClose(visible: boolean, onClose: () => void) {
  const chosenAction = useRef<() => void>(null)

  // The sheet inside hears of the change first, so its own dismissal is waited for too.
  useEffect(() => {
    const action = chosenAction.current
    chosenAction.current = null
    if (!visible && action) afterSheetsDismissed(action)
  }, [visible])

  return (action: () => void) => {
    chosenAction.current = action
    onClose()
  }
}
