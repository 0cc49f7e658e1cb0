import {useEffect, useMemo, useRef} from 'react'
import {createListMerger} from '@/data/client/lists/listMergers'
import {useCursorPaginatedQuery} from '@/data/client/lists/useCursorPaginatedQuery'
import {FOLLOWING_FEED_INITIAL_PAGE_SIZE, FOLLOWING_FEED_PAGE_SIZE} from '@/data/client/pageSizes'
import type {ResultOf} from '@/data/operations/document'
import {FollowingFeedDocument, type SavingSession} from '@/data/operations/feeds'
import {toElementTiles} from '@/data/repositories/mappers/elementTiles'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {
  clearCachedFollowingData,
  readCachedFollowingData,
  saveCachedFollowingData,
} from '@/data/repositories/session/snapshots'
import {useWithoutBlocked} from '@/data/repositories/useWithoutBlocked'

const mergeData = createListMerger<ResultOf<typeof FollowingFeedDocument>>('followingFeed')
const personIdOf = ({collaborator}: SavingSession) => collaborator.id

/** What the people that the user follows have saved. It starts from the first page of last time. */
export function useFollowingFeed() {
  const userId = useCurrentUser()?.id ?? ''
  const initialData = useMemo(
    () => (userId ? (readCachedFollowingData(userId) ?? undefined) : undefined),
    [userId],
  )

  const list = useCursorPaginatedQuery(
    FollowingFeedDocument,
    {variables: {userId}, pause: !userId},
    {
      pageSize: FOLLOWING_FEED_INITIAL_PAGE_SIZE,
      fetchMorePageSize: FOLLOWING_FEED_PAGE_SIZE,
      getItems: ({followingFeed}) => followingFeed?.items ?? [],
      getNextCursor: ({followingFeed}) => followingFeed?.meta.nextPageCursor,
      getItemKey: ({collaborator, startedAt}) => `${collaborator.id}-${startedAt}`,
      mergeData,
      initialData,
    },
  )
  const {items, data, fetching} = list

  const isSaved = useRef(false)
  useEffect(() => {
    if (isSaved.current || fetching || !userId || !data || items.length === 0) return
    isSaved.current = true
    saveCachedFollowingData(userId, data)
  }, [userId, items, data, fetching])

  const sessions = useWithoutBlocked(items, personIdOf)
  const elements = useMemo(
    () => toElementTiles(sessions.flatMap(({elementTiles}) => elementTiles ?? [])),
    [sessions],
  )

  return {
    ...list,
    elements,
    loadMore: list.fetchMore,

    refresh() {
      if (userId) clearCachedFollowingData(userId)
      isSaved.current = false
      list.refresh()
    },
  }
}
