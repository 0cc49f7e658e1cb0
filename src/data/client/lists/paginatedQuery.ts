import type {CombinedError, OperationContext, RequestPolicy} from '@urql/core'

export type PaginatedQueryArgs<Variables> = {
  /** Without `meta.pageSize` and `meta.pageCursor`, which the list fills in. */
  variables: QueryVariables<Variables>
  /** While true nothing is asked; what was loaded stays. */
  pause?: boolean
  /** "cache-and-network" if not given. */
  requestPolicy?: RequestPolicy
  context?: Partial<OperationContext>
  /** Asks for the first page again each time that the screen comes back. */
  refetchOnFocus?: boolean
}

type QueryVariables<Variables> = Omit<Variables, 'meta'> & {meta?: object | null}

export type SettleNotice = {status: 'success'; itemCount: number} | {status: 'error'}

export type CursorPaginationOptions<Data, Item> = {
  pageSize: number
  /** Of every page after the first; `pageSize` if not given. */
  fetchMorePageSize?: number
  getItems: (data: Data) => readonly Item[]
  getNextCursor: (data: Data) => string | null | undefined
  /** Joins two stretches of the list, each of one page or more. */
  mergeData: (earlier: Data, later: Data) => Data
  /** Names an item, so that none shows twice; by its `id`, or that of its `element`, if not given. */
  getItemKey?: (item: Item) => string | undefined
  /** Shows the last page that held items instead of an empty list. */
  keepPreviousNonEmptyData?: boolean
  /** Keeps the list when variables change during a pause. */
  preserveDataOnPause?: boolean
  /** Shown until the first page is there. */
  initialData?: Data
  /** Asks for the first page at once, though there is initial data. */
  fetchOnMountWithInitialData?: boolean
  /** `refresh` asks for the next page, and shows it in place of the list. */
  refreshFromNextPage?: boolean
  /** Asks a few times for a later page that fails; true if not given. */
  triesAgain?: boolean
  /** Changes a cursor into the one that is sent. */
  getRequestCursor?: (cursor: string) => string | null | undefined
  /** A page after the first was answered, or failed. */
  onFetchMoreSettled?: (notice: SettleNotice) => void
  /** A refresh from the next page was answered, or failed. */
  onRefreshSettled?: (notice: SettleNotice) => void
  /** The list on show was replaced, not extended. */
  onDataReplaced?: () => void
  onFirstPageError?: () => void
}

export type PaginatedQueryResult<Data, Item> = {
  /** The same array until an item changes. */
  items: readonly Item[]
  data: Data | null
  fetching: boolean
  /** What is shown comes from the cache, and the service's answer is on its way. */
  stale: boolean
  error: CombinedError | undefined
  /** Nothing to show yet. */
  isLoadingInitial: boolean
  isFetchingMore: boolean
  isPullingToRefresh: boolean
  /** The service itself has answered for the first page. */
  hasResolvedFirstPage: boolean
  hasNextPage: boolean
  pageCount: number
  canFetchMore: boolean
  /** These never change identity. The first two tell whether they sent a request. */
  fetchMore: () => boolean
  retryCurrentPage: () => boolean
  refresh: () => void
  revalidate: () => void
  /** Puts what is new before all that was loaded. */
  showNews: () => void
}
