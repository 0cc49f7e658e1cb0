import {useEffect, useRef} from 'react'
import {afterSheetsDismissed} from './dismissals'
import {keepDim} from './SheetBackdrop'

/** By then, what the action raises has taken over, also on slow phones. */
const LONGEST_DIM_MS = 500

type Action = {act: () => void; staysDim: boolean}

/** For what leads away from a sheet: closes it first and acts once it has gone. */
export function useActAfterClose(visible: boolean, onClose: () => void) {
  const chosenAction = useRef<Action>(null)

  // The sheet inside hears of the change first, so its own dismissal is waited for too.
  useEffect(() => {
    const action = chosenAction.current
    chosenAction.current = null
    if (visible || !action) return
    const letBrighten = action.staysDim ? keepDim() : undefined
    afterSheetsDismissed(() => {
      action.act()
      if (letBrighten) setTimeout(letBrighten, LONGEST_DIM_MS)
    })
  }, [visible])

  /** `staysDim` for what raises another sheet or a question: the page would flash up before it. */
  return (act: () => void, staysDim = false) => {
    chosenAction.current = {act, staysDim}
    onClose()
  }
}
