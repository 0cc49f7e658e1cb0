import type {RequestPolicy} from '@urql/core'
import {useEffect, useMemo, useRef} from 'react'
import {createEmptyPagePreservingListMerger} from '@/data/client/lists/listMergers'
import {useCursorPaginatedQuery} from '@/data/client/lists/useCursorPaginatedQuery'
import {FOR_YOU_FEED_INITIAL_PAGE_SIZE, FOR_YOU_FEED_PAGE_SIZE} from '@/data/client/pageSizes'
import type {ResultOf} from '@/data/operations/document'
import {ForYouDetailedDocument} from '@/data/operations/feeds'
import {toElementTiles} from '@/data/repositories/mappers/elementTiles'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {clearCachedForYouData, readCachedForYouData} from '@/data/repositories/session/snapshots'
import {useFeedRepair} from './useFeedRepair'
import {useForYouRecharge, useRechargeRequests} from './useForYouRecharge'
import {useSaveForNextStart} from './useSaveForNextStart'

type ForYouData = ResultOf<typeof ForYouDetailedDocument>

export type ForYouFeedOptions = {
  /** Of the first page; of the later ones too, if given. */
  pageSize?: number
  enabled?: boolean
  /** The feed's page is the one that its pager shows. */
  isActive?: boolean
  /** Shows nothing before the service has sent a fresh first page. */
  ignorePersistedFeed?: boolean
  /** A saved page with fewer elements is not shown. */
  minimumInitialDataItems?: number
  requestPolicy?: RequestPolicy
}

export type ForYouFeed = ReturnType<typeof useForYouFeed>

const mergeData = createEmptyPagePreservingListMerger<ForYouData>('forYou')

/** The feed made for the user. It shows its last first page at once, and mends itself. */
export function useForYouFeed({
  pageSize,
  enabled = true,
  isActive = true,
  ignorePersistedFeed = false,
  minimumInitialDataItems = 0,
  requestPolicy,
}: ForYouFeedOptions = {}) {
  const userId = useCurrentUser()?.id ?? ''
  const isPaused = !enabled || !userId
  const recharge = useForYouRecharge()
  const {status} = recharge.state
  const repair = useFeedRepair(userId)
  const cursorTriedLast = useRef<string>(undefined)

  const initialData = useMemo(() => {
    if (!userId || ignorePersistedFeed) return undefined
    const saved = readCachedForYouData(userId)
    const count = saved?.forYou?.items.length ?? 0
    return saved && count >= minimumInitialDataItems ? saved : undefined
  }, [userId, ignorePersistedFeed, minimumInitialDataItems])

  const list = useCursorPaginatedQuery(
    ForYouDetailedDocument,
    {
      variables: {userId},
      pause: isPaused,
      requestPolicy: ignorePersistedFeed ? 'network-only' : requestPolicy,
    },
    {
      pageSize: pageSize ?? FOR_YOU_FEED_INITIAL_PAGE_SIZE,
      fetchMorePageSize: pageSize ?? FOR_YOU_FEED_PAGE_SIZE,
      getItems: ({forYou}) => forYou?.items ?? [],
      getNextCursor: ({forYou}) => forYou?.meta.nextPageCursor,
      mergeData,
      initialData,
      fetchOnMountWithInitialData: true,
      refreshFromNextPage: true,
      // A wait for new elements has tries of its own.
      triesAgain: status === 'idle',

      onFetchMoreSettled(notice) {
        const isFirstFailure = recharge.settle(notice)
        if (isFirstFailure) repair.always(() => list.retryCurrentPage())
      },
      onRefreshSettled(notice) {
        if (notice.status === 'success') recharge.dispatch({type: 'reset'})
        recharge.settle(notice)
        if (notice.status === 'error') repair.once(() => list.refresh())
      },
      onFirstPageError: () => repair.once(() => list.revalidate()),
    },
  )
  const {retryCurrentPage} = list
  const nextPageCursor = list.data?.forYou?.meta.nextPageCursor ?? null

  useRechargeRequests(recharge, {
    askAgain: retryCurrentPage,
    isBusy: list.fetching || list.isFetchingMore || list.isPullingToRefresh,
    isActive: isActive && !isPaused,
  })

  useEffect(() => {
    if (status !== 'given-up') cursorTriedLast.current = undefined
  }, [status])

  const saving = useSaveForNextStart(userId, list)

  const isMasked = ignorePersistedFeed && !list.hasResolvedFirstPage
  const shownItems = isMasked && !list.error ? NO_ITEMS : list.items
  const elements = useMemo(
    () => toElementTiles(shownItems.map(({element}) => element)),
    [shownItems],
  )

  // An error shown while it is being mended would only flicker.
  const isLoading = list.fetching || (repair.isRepairing && elements.length === 0)

  return {
    elements,
    loading: isLoading || (isMasked && !list.error),
    isFetchingMore: list.isFetchingMore,
    isPullingToRefresh: list.isPullingToRefresh,
    isImpressionTrackingReady: list.hasResolvedFirstPage,
    isFirstPageMissing:
      !isLoading && !list.hasResolvedFirstPage && list.error !== undefined && elements.length === 0,
    error: list.error,
    hasNextPage: !isMasked && list.hasNextPage,
    canFetchMore: !isMasked && list.canFetchMore,
    hasGivenUp: status === 'given-up',
    pageCount: list.pageCount,
    nextPageCursor: isMasked ? null : nextPageCursor,
    showTailSkeletons: elements.length > 0 && (list.isFetchingMore || status === 'waiting'),

    /** Whether a request was sent. */
    loadMore(): boolean {
      if (isMasked || status === 'waiting') return false
      if (status === 'given-up') {
        if (!nextPageCursor || nextPageCursor === cursorTriedLast.current) return false
        cursorTriedLast.current = nextPageCursor
      }
      const request = status === 'idle' ? list.fetchMore : retryCurrentPage
      return recharge.send(request, {isRecovery: false})
    },

    refresh() {
      if (userId) clearCachedForYouData(userId)
      recharge.forget()
      repair.allowAgain()
      saving.saveAgain()
      list.refresh()
    },
  }
}

const NO_ITEMS: NonNullable<ForYouData['forYou']>['items'] = []
