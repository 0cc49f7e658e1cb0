import {useEffect} from 'react'
import {useRunOnReconnect} from '@/platform/useRunOnReconnect'
import {readElementDetails, useAreDetailsMissing} from './elementDetails'

/** Reads the element anew whenever it comes on screen, as it may have changed since. */
export function useFreshDetails(elementId: string) {
  const areMissing = useAreDetailsMissing(elementId)
  const read = () => void readElementDetails(elementId)
  useEffect(read, [elementId])
  useRunOnReconnect(read, areMissing)
  return {areMissing, retry: read}
}
