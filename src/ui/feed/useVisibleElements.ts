import {useMemo} from 'react'
import {treatmentFor, useContentFilterStore} from '@/data/repositories/contentFiltering'
import type {SensitiveContent} from '@/data/repositories/records/images'

/** Each element once, at its first place, without those that the user hides. */
export function useVisibleElements<Element extends SensitiveContent & {id: string}>(
  elements: readonly Element[],
): Element[] {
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
