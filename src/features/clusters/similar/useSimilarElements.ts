import {useEffect, useState} from 'react'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {repositories} from '@/data/repositories/repositories'

/** What the service recommends for a collection; null until it has answered. */
export function useSimilarElements(clusterId: string): readonly ElementTileItem[] | null {
  const [answer, setAnswer] = useState<{clusterId: string; elements: ElementTileItem[]}>()

  useEffect(() => {
    let isWanted = true
    const take = (elements: ElementTileItem[]) => {
      if (isWanted) setAnswer({clusterId, elements})
    }
    repositories.cluster.getSimilarElements(clusterId).then(take, () => take([]))
    return () => {
      isWanted = false
    }
  }, [clusterId])

  return answer?.clusterId === clusterId ? answer.elements : null
}
