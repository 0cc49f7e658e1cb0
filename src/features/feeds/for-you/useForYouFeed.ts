import type {RequestPolicy} from '@urql/core'
import {useEffect, useEffectEvent, useMemo, useReducer, useRef} from 'react'
import {createEmptyPagePreservingListMerger} from '@/data/client/lists/listMergers'
import type {SettleNotice} from '@/data/client/lists/paginatedQuery'
import {useCursorPaginatedQuery} from '@/data/client/lists/useCursorPaginatedQuery'
import {FOR_YOU_FEED_INITIAL_PAGE_SIZE, FOR_YOU_FEED_PAGE_SIZE} from '@/data/client/pageSizes'
import type {ResultOf} from '@/data/operations/document'
import {ForYouDetailedDocument} from '@/data/operations/feeds'
import {clearCachedForYouData, readCachedForYouData} from '@/data/repositories/session/snapshots'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {onAppStateChange} from '@/platform/device'
import {toElementTile} from '../elementTiles'
import {
  forYouRechargeReducer,
  getForYouRechargePollDelayMs,
  INITIAL_FOR_YOU_RECHARGE_STATE,
} from './recharge'
import {useFeedRepair} from './useFeedRepair'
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
  const [recharge, dispatch] = useReducer(forYouRechargeReducer, INITIAL_FOR_YOU_RECHARGE_STATE)
  const repair = useFeedRepair(userId)
  /** The request under way was sent by the recharge itself. */
  const isRecovering = useRef(false)
  const hasRequestFailed = useRef(false)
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

      onFetchMoreSettled(notice) {
        const isFirstFailure =
          notice.status === 'error' && !isRecovering.current && !hasRequestFailed.current
        settle(notice)
        if (isFirstFailure) repair.always(() => list.retryCurrentPage())
      },
      onRefreshSettled(notice) {
        if (notice.status === 'success') dispatch({type: 'reset'})
        settle(notice)
        if (notice.status === 'error') repair.once(() => list.refresh())
      },
      onFirstPageError: () => repair.once(() => list.revalidate()),
    },
  )
  const {retryCurrentPage} = list
  const nextPageCursor = list.data?.forYou?.meta.nextPageCursor ?? null

  function settle(notice: SettleNotice) {
    const isRecoveryRequest = isRecovering.current
    isRecovering.current = false
    hasRequestFailed.current = notice.status === 'error' && !isRecoveryRequest
    if (notice.status === 'error') dispatch({type: 'request-failed', isRecoveryRequest})
    else if (notice.itemCount > 0) dispatch({type: 'content-page'})
    else dispatch({type: 'empty-page', isRecoveryRequest})
  }

  /** The cache may answer before `request` returns. */
  function send(request: () => boolean, isRecoveryRequest: boolean): boolean {
    const wasRecovering = isRecovering.current
    isRecovering.current = isRecoveryRequest
    const isSent = request()
    if (!isSent) isRecovering.current = wasRecovering
    return isSent
  }

  const recover = useEffectEvent(() => void send(retryCurrentPage, true))

  const pollDelay = getForYouRechargePollDelayMs(recharge)
  const isBusy = list.isFetchingMore || list.isPullingToRefresh
  useEffect(() => {
    if (pollDelay === undefined || isBusy) return
    const timer = setTimeout(() => recover(), pollDelay)
    return () => clearTimeout(timer)
    // Each empty answer starts a wait of its own, also where it is as long as the last.
  }, [recharge, pollDelay, isBusy])

  const revive = useEffectEvent(() => {
    if (recharge.status !== 'idle') dispatch({type: 'revive'})
    if (recharge.status !== 'idle' || hasRequestFailed.current) send(retryCurrentPage, true)
  })
  useEffect(() => {
    if (isPaused || !isActive) return
    return onAppStateChange(isForeground => isForeground && revive())
  }, [isPaused, isActive])

  useEffect(() => {
    if (recharge.status !== 'given-up') cursorTriedLast.current = undefined
  }, [recharge.status])

  const saving = useSaveForNextStart(userId, list)

  const isMasked = ignorePersistedFeed && !list.hasResolvedFirstPage
  const shownItems = isMasked && !list.error ? NO_ITEMS : list.items
  const elements = useMemo(
    () => shownItems.map(({element}) => toElementTile(element)),
    [shownItems],
  )

  return {
    elements,
    loading: list.fetching || (isMasked && !list.error),
    isFetchingMore: list.isFetchingMore,
    isPullingToRefresh: list.isPullingToRefresh,
    isImpressionTrackingReady: list.hasResolvedFirstPage,
    isFirstPageMissing:
      !list.fetching &&
      !list.hasResolvedFirstPage &&
      list.error !== undefined &&
      elements.length === 0,
    error: list.error,
    hasNextPage: !isMasked && list.hasNextPage,
    canFetchMore: !isMasked && list.canFetchMore,
    nextPageCursor: isMasked ? null : nextPageCursor,
    showTailSkeletons:
      elements.length > 0 && (list.isFetchingMore || recharge.status === 'waiting'),

    /** Whether a request was sent. */
    loadMore(): boolean {
      if (isMasked || recharge.status === 'waiting') return false
      if (recharge.status === 'given-up') {
        if (!nextPageCursor || nextPageCursor === cursorTriedLast.current) return false
        cursorTriedLast.current = nextPageCursor
      }
      return send(recharge.status === 'idle' ? list.fetchMore : retryCurrentPage, false)
    },

    refresh() {
      if (userId) clearCachedForYouData(userId)
      isRecovering.current = false
      hasRequestFailed.current = false
      repair.allowAgain()
      saving.saveAgain()
      list.refresh()
    },
  }
}

const NO_ITEMS: NonNullable<ForYouData['forYou']>['items'] = []
