import {useCallback, useEffect, useRef, useState} from 'react'
import type {CursorPage} from '@/data/repositories/records/pages'
import {useRunOnReconnect} from '@/platform/connection/useRunOnReconnect'

type PagedFeed<Item> = {
  items: readonly Item[]
  status: 'loading' | 'ready' | 'error'
  refreshing: boolean
  isFetchingMore: boolean
}

/** Loads page after page. Another `fetchPage` stands for another list. */
export function usePagedFeed<Item>(
  fetchPage: (cursor: string | null) => Promise<CursorPage<Item>>,
) {
  const [feed, setFeed] = useState<PagedFeed<Item>>({
    items: [],
    status: 'loading',
    refreshing: false,
    isFetchingMore: false,
  })
  const change = (news: Partial<PagedFeed<Item>>) => setFeed(held => ({...held, ...news}))
  const nextCursor = useRef<string | null>(null)
  const isFetchingMore = useRef(false)
  /** Answers for an earlier list come too late. */
  const currentList = useRef(0)

  const loadFirstPage = useCallback(() => {
    currentList.current += 1
    const list = currentList.current
    return fetchPage(null).then(
      page => {
        if (list !== currentList.current) return
        nextCursor.current = page.nextCursor
        change({items: page.items, status: 'ready'})
      },
      () => {
        if (list === currentList.current) change({status: 'error'})
      },
    )
  }, [fetchPage])

  useEffect(() => void loadFirstPage(), [loadFirstPage])

  async function retry() {
    change({status: 'loading'})
    await loadFirstPage()
  }
  useRunOnReconnect(() => void retry(), feed.status === 'error')

  async function refresh() {
    change({refreshing: true})
    await loadFirstPage()
    change({refreshing: false})
  }

  async function loadMore() {
    if (nextCursor.current === null || isFetchingMore.current) return
    const list = currentList.current
    isFetchingMore.current = true
    change({isFetchingMore: true})
    try {
      const page = await fetchPage(nextCursor.current)
      if (list === currentList.current) {
        nextCursor.current = page.nextCursor
        setFeed(held => ({...held, items: [...held.items, ...page.items]}))
      }
    } catch {
      // The end of the list asks for the same page again.
    }
    isFetchingMore.current = false
    change({isFetchingMore: false})
  }

  return {...feed, refresh, loadMore, retry, reloadSilently: loadFirstPage}
}
