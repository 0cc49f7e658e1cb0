import {useEffect, useState} from 'react'
import {isScreenReaderOn, onScreenReaderChange} from '@/platform/device'

export function useScreenReaderOn(): boolean {
  const [isOn, setOn] = useState(false)

  useEffect(() => {
    let isCurrent = true
    isScreenReaderOn().then(
      answer => isCurrent && setOn(answer),
      () => {},
    )
    const stopListening = onScreenReaderChange(setOn)
    return () => {
      isCurrent = false
      stopListening()
    }
  }, [])

  return isOn
}
