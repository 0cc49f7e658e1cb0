import {useLayoutEffect} from 'react'
import type {HostInstance, ViewProps} from 'react-native'
import {readFirst} from './readFirst'

/** By a screen reader or a key. Fingers find back by themselves. */
let lastPressed: HostInstance | null = null

/** For the view around all others. */
export const NOTES_PRESSES: ViewProps = {
  // On phones, fingers touch and never click.
  onClickCapture: ({target}) => {
    lastPressed = target as unknown as HostInstance
  },
  onTouchStartCapture: () => {
    lastPressed = null
  },
}

/** Phones' screen readers lose their place below what opens: they go on at the button behind it. */
export function useWayBack(isCovered: boolean) {
  // Before the title of what opens next is read.
  useLayoutEffect(() => {
    if (!isCovered) return
    const opener = lastPressed
    return () => {
      lastPressed = opener
      readFirst(opener)
    }
  }, [isCovered])
}
