import {useIsFocused} from '@react-navigation/native'
import {useEffect, useEffectEvent} from 'react'
import {onHardwareBack} from './hardwareBack'

/** While active, and covered by no other page, a page answers the back button by this alone. */
export function useBackInstead(isActive: boolean, onBack: () => void) {
  const isFocused = useIsFocused()
  const answer = useEffectEvent(onBack)

  useEffect(() => {
    if (!isActive || !isFocused) return
    return onHardwareBack(() => {
      answer()
      return true
    })
  }, [isActive, isFocused])
}
