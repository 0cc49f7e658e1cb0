import {useCallback, useEffect, useRef, useState} from 'react'
import {withoutDuplicates} from '@/data/client/lists/listContent'
import {persistently} from '@/data/client/lists/persistently'
import {useRunOnReconnect} from '@/platform/connection/useRunOnReconnect'
import {cursorAfter} from './mappers/pages'
import type {CursorPage} from './records/pages'

type Pages<Item> = {
  items: readonly Item[]
  nextCursor: string | null
  status: 'loading' | 'failed' | 'ready'
  isLoadingMore: boolean
}

const LOADING: Pages<never> = {
  items: [],
  nextCursor: null,
  status: 'loading',
  isLoadingMore: false,
}

/**
 * A list that a repository reads page by page, from the first, which has no cursor. If that fails, it
 * is read once more when the network is back. Both functions always stay the same.
 */
export function usePages<Item>(
  readPage: (cursor: string | null) => Promise<CursorPage<Item>>,
  keyOf: (item: Item) => string,
) {
  const [pages, setPages] = useState<Pages<Item>>(LOADING)
  const loadingCursor = useRef<string | null>(null)

  /** Tells whether that worked. If not, the list stays as it was. */
  const refresh = useCallback(() => {
    function take(page: CursorPage<Item>) {
      loadingCursor.current = null
      setPages({...page, status: 'ready', isLoadingMore: false})
      return true
    }
    return readPage(null).then(take, () => false)
  }, [readPage])

  const load = useCallback(() => {
    const fail = () => setPages({...LOADING, status: 'failed'})
    void refresh().then(isDone => isDone || fail())
  }, [refresh])
  useEffect(load, [load])
  useRunOnReconnect(load, pages.status === 'failed')

  async function loadMore() {
    const {nextCursor: cursor} = pages
    if (!cursor || loadingCursor.current === cursor) return
    loadingCursor.current = cursor
    setPages(known => ({...known, isLoadingMore: true}))
    const page = await persistently(() => readPage(cursor)).catch(() => null)
    // The list has begun anew meanwhile.
    if (loadingCursor.current !== cursor) return
    loadingCursor.current = null
    setPages(known => ({
      ...known,
      // Without a page, whoever comes to the end again asks again. A list takes new items for news, even
      // if they are the same, and would ask by itself without end.
      ...(page && {
        items: withoutDuplicates([...known.items, ...page.items], keyOf),
        nextCursor: cursorAfter(cursor, page.nextCursor),
      }),
      isLoadingMore: false,
    }))
  }

  return {
    ...pages,
    loadMore: () => void loadMore(),
    refresh,
    retry() {
      setPages(LOADING)
      load()
    },
    remove: (key: string) =>
      setPages(known => ({...known, items: known.items.filter(item => keyOf(item) !== key)})),
  }
}
