import {useFocusEffect} from '@react-navigation/native'
import {useCallback, useState} from 'react'

const DOUBLE_TAP_MS = 300

/** False for a moment whenever the page comes: a second tap is still meant for the page before. */
export function useHasArrived(): boolean {
  const [hasArrived, setArrived] = useState(false)

  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => setArrived(true), DOUBLE_TAP_MS)
      return () => {
        clearTimeout(timer)
        setArrived(false)
      }
    }, []),
  )
  return hasArrived
}
