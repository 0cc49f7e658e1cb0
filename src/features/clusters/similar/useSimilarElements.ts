import {useCallback} from 'react'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {repositories} from '@/data/repositories/repositories'
import {useAnswer} from '@/platform/connection/useAnswer'

const NOTHING: readonly ElementTileItem[] = []

/** What the service recommends for a collection: null until it has answered, nothing if it fails. */
export function useSimilarElements(clusterId: string): readonly ElementTileItem[] | null {
  const ask = useCallback(() => repositories.cluster.getSimilarElements(clusterId), [clusterId])
  const {answer, hasFailed} = useAnswer(ask)
  return hasFailed ? NOTHING : answer
}
