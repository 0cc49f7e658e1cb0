import {useEffect, useState} from 'react'
import {useRunOnReconnect} from '@/platform/connection/useRunOnReconnect'
import {clearCanvasEntryHandoff} from '@/ui/opening'
import {type CanvasSource, loadBaseDataset} from './loadBaseDataset'
import {useGrowingDataset} from './useGrowingDataset'

type Status = 'loading' | 'failed' | 'done'

/** What the canvas was opened with. A source never changes, as each opening is a page of its own. */
export function useBaseDataset(source: CanvasSource | undefined) {
  const {setDataset, ...base} = useGrowingDataset()
  const [status, setStatus] = useState<Status>(source ? 'loading' : 'done')

  useEffect(() => {
    if (!source || status !== 'loading') return
    let isWanted = true
    loadBaseDataset(source).then(
      dataset => {
        if (!isWanted) return
        setDataset(dataset)
        setStatus('done')
      },
      () => isWanted && setStatus('failed'),
    )
    return () => {
      isWanted = false
    }
  }, [source, status, setDataset])

  const retry = () => setStatus('loading')
  useRunOnReconnect(retry, status === 'failed')

  const handoffId = source && 'handoffId' in source ? source.handoffId : null
  useEffect(() => {
    if (handoffId) return () => clearCanvasEntryHandoff(handoffId)
  }, [handoffId])

  return {...base, status, retry}
}
