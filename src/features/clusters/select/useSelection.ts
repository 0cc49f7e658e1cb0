import {useCallback, useState} from 'react'
import type {ImageSource} from '@/data/repositories/records/images'
import type {SearchElementItem} from '@/data/repositories/records/search'

/** Chosen elements with their pictures, in the order of their choice. */
export function useSelection() {
  const [selection, setSelection] = useState<ReadonlyMap<string, ImageSource>>(new Map())

  const toggle = useCallback(({id, image}: SearchElementItem) => {
    setSelection(before => {
      const after = new Map(before)
      if (!after.delete(id)) after.set(id, image)
      return after
    })
  }, [])
  return {selection, toggle}
}
