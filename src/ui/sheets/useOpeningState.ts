import {useState} from 'react'

/** State that begins anew each time that its sheet comes, and stays while the sheet leaves. */
export function useOpeningState<State>(visible: boolean, begin: () => State) {
  const [state, setState] = useState(begin)
  const [wasVisible, setWasVisible] = useState(visible)
  if (visible !== wasVisible) {
    setWasVisible(visible)
    if (visible) setState(begin)
  }
  return [state, setState] as const
}
