import {useCallback, useEffect, useState} from 'react'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {repositories} from '@/data/repositories/repositories'
import {useRunOnReconnect} from '@/platform/connection/useRunOnReconnect'

type Answer = {clusterId: string; elements: ElementTileItem[]; hasFailed?: boolean}

/** What the service recommends for a collection; null until it has answered. */
export function useSimilarElements(clusterId: string): readonly ElementTileItem[] | null {
  const [latest, setLatest] = useState<Answer>()
  const answer = latest?.clusterId === clusterId ? latest : null

  const ask = useCallback(() => {
    let isWanted = true
    const take = (news: Omit<Answer, 'clusterId'>) => {
      if (isWanted) setLatest({clusterId, ...news})
    }
    repositories.cluster.getSimilarElements(clusterId).then(
      elements => take({elements}),
      () => take({elements: [], hasFailed: true}),
    )
    return () => {
      isWanted = false
    }
  }, [clusterId])

  useEffect(ask, [ask])
  useRunOnReconnect(() => void ask(), answer?.hasFailed ?? false)
  return answer?.elements ?? null
}
