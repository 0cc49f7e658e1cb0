import {useRef, useState} from 'react'
import {useSteadyCallback} from '@/platform/useSteadyCallback'
import {type CanvasDataset, withPage} from './canvasDataset'

/** A data set that loads its next page on demand. A page that comes for an earlier one is dropped. */
export function useGrowingDataset() {
  const [dataset, setDataset] = useState<CanvasDataset | null>(null)
  const [loadingKey, setLoadingKey] = useState<string | null>(null)
  const loadingPage = useRef('')

  const loadMore = useSteadyCallback(async () => {
    if (!dataset?.nextCursor || !dataset.loadPage) return
    const {key, nextCursor: cursor, loadPage} = dataset
    const name = `${key} ${cursor}`
    if (loadingPage.current === name) return
    loadingPage.current = name
    setLoadingKey(key)
    try {
      const page = await loadPage(cursor)
      setDataset(now => (now?.key === key && now.nextCursor === cursor ? withPage(now, page) : now))
    } catch {
      // The canvas asks again once the camera has travelled on.
    }
    if (loadingPage.current !== name) return
    loadingPage.current = ''
    setLoadingKey(null)
  })

  return {
    dataset,
    setDataset,
    hasMore: Boolean(dataset?.nextCursor),
    isLoadingMore: loadingKey !== null && loadingKey === dataset?.key,
    loadMore: () => void loadMore(),
  }
}
