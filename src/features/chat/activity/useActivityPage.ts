import {useCallback, useEffect, useRef, useState} from 'react'
import {persistently} from '@/data/client/lists/persistently'
import type {ActivityFilter} from '@/data/repositories/contracts/ActivityRepository'
import type {ActivityItem} from '@/data/repositories/records/activity'
import type {CursorPage} from '@/data/repositories/records/pages'
import {repositories} from '@/data/repositories/repositories'

type ActivityPage = CursorPage<ActivityItem> & {status: 'loading' | 'ready' | 'error'}

const EMPTY: ActivityPage = {items: [], nextCursor: null, status: 'loading'}

/** What others did, newest first. */
export function useActivityPage(filter: ActivityFilter) {
  const [page, setPage] = useState(EMPTY)
  const [attempt, setAttempt] = useState(0)
  const loadingCursor = useRef<string | null>(null)

  const readFirstPage = useCallback(
    () =>
      repositories.activity.getActivityPage(filter, null).then(answer => {
        loadingCursor.current = null
        setPage({...answer, status: 'ready'})
      }),
    [filter],
  )

  useEffect(() => {
    readFirstPage().catch(() => setPage({...EMPTY, status: 'error'}))
  }, [readFirstPage, attempt])

  async function loadMore() {
    const {nextCursor: cursor} = page
    if (!cursor || loadingCursor.current === cursor) return
    loadingCursor.current = cursor
    try {
      const {items, nextCursor} = await persistently(() =>
        repositories.activity.getActivityPage(filter, cursor),
      )
      setPage(known => {
        // The list has begun anew meanwhile.
        if (known.nextCursor !== cursor) return known
        const ids = new Set(known.items.map(({id}) => id))
        return {
          ...known,
          items: [...known.items, ...items.filter(({id}) => !ids.has(id))],
          nextCursor,
        }
      })
    } catch {
      // The next time that the end comes near tries again.
    }
    if (loadingCursor.current === cursor) loadingCursor.current = null
  }

  return {
    ...page,
    /** Rejects if the list could not be renewed; it then stays as it was. */
    refresh: readFirstPage,
    loadMore: () => void loadMore(),
    retry() {
      setPage(EMPTY)
      setAttempt(attempt + 1)
    },
  }
}
