import {useCallback, useState} from 'react'
import type {SearchElementItem} from '@/data/repositories/records/search'

/** Chosen elements, by id, in the order of their choice. */
export function useSelection() {
  const [selection, setSelection] = useState<ReadonlyMap<string, SearchElementItem>>(new Map())

  const toggle = useCallback((element: SearchElementItem) => {
    setSelection(before => {
      const after = new Map(before)
      if (!after.delete(element.id)) after.set(element.id, element)
      return after
    })
  }, [])
  return {selection, toggle}
}
