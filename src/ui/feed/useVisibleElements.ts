import {useMemo} from 'react'
import {treatmentFor, useContentFilterStore} from '@/data/repositories/contentFiltering'
import type {ElementTileItem} from '@/data/repositories/records/elements'

/** Each element once, at its first place, without those that the user hides. */
export function useVisibleElements(elements: readonly ElementTileItem[]): ElementTileItem[] {
  const settings = useContentFilterStore(filter => filter.settings)

  return useMemo(() => {
    const seen = new Set<string>()
    return elements.filter(element => {
      const isRepeated = seen.has(element.id)
      seen.add(element.id)
      return !isRepeated && treatmentFor(element, settings) !== 'Hide'
    })
  }, [elements, settings])
}
