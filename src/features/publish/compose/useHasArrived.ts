import {useIsFocused} from '@react-navigation/native'
import {useEffect, useState} from 'react'

const DOUBLE_TAP_MS = 300

/** False for a moment when the page comes: a second tap is still meant for the page before. */
export function useHasArrived(): boolean {
  const isFocused = useIsFocused()
  const [hasArrived, setArrived] = useState(false)
  useEffect(() => {
    if (!isFocused) return
    const timer = setTimeout(() => setArrived(true), DOUBLE_TAP_MS)
    return () => {
      clearTimeout(timer)
      setArrived(false)
    }
  }, [isFocused])
  return hasArrived
}
