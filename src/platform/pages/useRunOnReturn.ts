import {NavigationContext} from '@react-navigation/native'
import {use, useEffect, useEffectEvent} from 'react'

/** Runs the callback each time that the user comes back to the calling screen. */
export function useRunOnReturn(callback: () => void, enabled = true) {
  // Sheets of the shell stand outside every screen.
  const navigation = use(NavigationContext)
  const run = useEffectEvent(callback)

  useEffect(() => {
    if (!navigation || !enabled) return
    let isAway = !navigation.isFocused()
    const stopBlur = navigation.addListener('blur', () => {
      isAway = true
    })
    const stopFocus = navigation.addListener('focus', () => {
      if (isAway) run()
      isAway = false
    })
    return () => {
      stopBlur()
      stopFocus()
    }
  }, [navigation, enabled])
}
