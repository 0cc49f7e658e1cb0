import {useFocusEffect} from '@react-navigation/native'
import {useCallback} from 'react'
import {useSteadyCallback} from '../useSteadyCallback'
import {onHardwareBack} from './hardwareBack'

/** While active, and covered by no other page, a page answers the back button by this alone. */
export function useBackInstead(isActive: boolean, onBack: () => void) {
  const answer = useSteadyCallback(onBack)

  const listen = useCallback(() => {
    if (!isActive) return
    return onHardwareBack(() => {
      answer()
      return true
    })
  }, [isActive, answer])
  useFocusEffect(listen)
}
