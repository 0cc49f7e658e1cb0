import {useNavigation} from '@react-navigation/native'
import {startTransition, useEffect, useState} from 'react'

/**
 * False while another page covers this one. Unlike `useIsFocused` it tells so a moment late: the
 * page that opens need not wait until the one below has been drawn again.
 */
export function useIsInFront(): boolean {
  const navigation = useNavigation()
  const [isInFront, setInFront] = useState(() => navigation.isFocused())

  useEffect(() => {
    const follow = () => startTransition(() => setInFront(navigation.isFocused()))
    follow()
    const stopFocus = navigation.addListener('focus', follow)
    const stopBlur = navigation.addListener('blur', follow)
    return () => {
      stopFocus()
      stopBlur()
    }
  }, [navigation])
  return isInFront
}
