import {CombinedError, type OperationResult, type RequestPolicy} from '@urql/core'
import {EMPTY_RESPONSE} from '../apiError'
import {joinPages, NO_CONTENT, readItems, type ListContent} from './listContent'
import {
  isAnswerTo,
  NEWS,
  replacesList,
  takeAnswer,
  type Answer,
  type ListState,
  type PageRequest,
} from './pages'
import {PageWatches, type ListQuery, type PageArguments} from './PageWatches'
import type {CursorPaginationOptions, PaginatedQueryResult, SettleNotice} from './paginatedQuery'
import {SecondTries} from './SecondTries'

const PULL_INDICATOR_MS = 1_000

type Start<Data, Item> = {
  policy: RequestPolicy
  isPaused: boolean
  /** Shown until the first answer. */
  placeholder?: Placeholder<Data, Item>
}

type Placeholder<Data, Item> = Pick<ListContent<Data, Item>, 'data' | 'items'>

/** A list that grows page by page. While connected, it follows all its pages in the cache. */
export class PagedList<Data, Item> {
  private state: ListState<Data> = {pages: [], hasResolvedFirstPage: false}
  private content: ListContent<Data, Item> = NO_CONTENT
  private result: PaginatedQueryResult<Data, Item>
  private readonly listeners = new Set<() => void>()
  private readonly watches: PageWatches
  private readonly policy: RequestPolicy
  private placeholder: Placeholder<Data, Item> | undefined
  private isConnected = false
  private isPaused: boolean
  /** Not before a refresh, if the list began with data of its own. */
  private asksForFirstPage: boolean
  /** Later pages in the cache may be older than the first one now. */
  private isRefreshed = false
  /** Of the page asked for last. Whoever wants it again has no use for the cached one. */
  private lastCursor: string | null = null
  /** The end was reached while the first page was still being renewed. */
  private wantsMore = false
  /** Something may have changed since the first page was asked for. */
  private wantsRenewal = false
  private pullTimer: ReturnType<typeof setTimeout> | undefined
  private readonly secondTries = new SecondTries()

  constructor(
    query: ListQuery,
    private options: CursorPaginationOptions<Data, Item>,
    {policy, isPaused, placeholder}: Start<Data, Item>,
  ) {
    const {initialData, fetchOnMountWithInitialData = false} = options
    this.watches = new PageWatches(query, this.argumentsOf, this.receive)
    this.policy = policy
    this.isPaused = isPaused
    this.placeholder = placeholder
    this.asksForFirstPage = initialData === undefined || fetchOnMountWithInitialData

    if (initialData !== undefined) {
      this.setState({pages: [{cursor: undefined, data: initialData}]})
    }
    if (!isPaused && this.asksForFirstPage) {
      this.setState({request: this.initialRequest()})
      const cached = this.watches.peek(null)
      if (cached) this.receive(null, {...cached, stale: true}, 'cache')
    }
    this.result = this.present()
  }

  setOptions(options: CursorPaginationOptions<Data, Item>) {
    this.options = options
  }

  readonly getResult = () => this.result

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener)
    return () => {
      this.listeners.delete(listener)
    }
  }

  /** Returns the function that ends the connection. */
  connect(): () => void {
    this.isConnected = true
    this.isPaused = false
    const {request, pages} = this.state
    if (request) this.send(request)
    else if (this.asksForFirstPage && this.isAtFirstPage()) this.ask(this.initialRequest())

    for (const {cursor} of pages) {
      if (cursor !== undefined && !this.watches.has(cursor)) this.watches.ask(cursor, 'cache-only')
    }
    return () => this.disconnect()
  }

  pause() {
    const {request} = this.state
    this.isPaused = true
    this.wantsMore = false
    this.wantsRenewal = false
    this.setState({request: undefined})
    if (request?.kind === 'replacement') this.options.onRefreshSettled?.({status: 'error'})
  }

  private disconnect() {
    this.isConnected = false
    this.watches.stopAll()
    this.showPull(false)
    this.secondTries.stop()
  }

  readonly fetchMore = (): boolean => {
    const {nextCursor} = this.content
    if (nextCursor === undefined || !this.canFetchMore()) return false
    this.secondTries.startAnew()
    if (this.state.request) {
      this.wantsMore = true
      this.show()
    } else {
      this.ask(this.laterRequest('more', nextCursor))
    }
    return true
  }

  readonly retryCurrentPage = (): boolean => {
    const cursor = this.content.nextCursor ?? this.state.pages.at(-1)?.cursor
    if (!cursor || this.isPaused || this.state.request) return false
    this.ask(this.laterRequest('more', cursor))
    return true
  }

  readonly refresh = () => {
    if (this.isPaused || this.state.request?.kind === 'replacement') return
    const {nextCursor} = this.content
    this.isRefreshed = true
    this.wantsMore = false
    // The cached first page of a list that asks the service alone is not the one to go on from.
    const hasBegun = this.state.hasResolvedFirstPage || this.policy !== 'network-only'
    if (this.options.refreshFromNextPage && nextCursor !== undefined && hasBegun) {
      this.ask(this.laterRequest('replacement', nextCursor))
      return
    }
    this.showPull(true)
    this.renewFirstPage()
  }

  readonly revalidate = () => {
    if (this.isPaused || !this.isAtFirstPage()) return
    const {request} = this.state
    if (!request) this.renewFirstPage()
    else if (request.kind === 'first') this.wantsRenewal = true
  }

  readonly showNews = () => {
    if (this.isPaused) return
    this.wantsRenewal = this.state.request !== undefined
    if (this.wantsRenewal) return
    if (this.isAtFirstPage()) this.renewFirstPage()
    else this.ask({kind: 'news', cursor: NEWS, policy: 'network-only', takesCached: false})
  }

  private renewFirstPage() {
    this.asksForFirstPage = true
    this.wantsRenewal = false
    this.ask({kind: 'first', cursor: null, policy: 'network-only', takesCached: false})
  }

  private initialRequest(): PageRequest {
    return {kind: 'first', cursor: null, policy: this.policy, takesCached: true}
  }

  private laterRequest(kind: 'more' | 'replacement', cursor: string): PageRequest {
    const isFresh = this.isRefreshed || cursor === this.lastCursor
    const policy = isFresh ? 'network-only' : this.policy
    return {kind, cursor, policy, takesCached: policy !== 'network-only'}
  }

  private ask(request: PageRequest) {
    this.lastCursor = request.cursor
    this.setState({request, error: undefined})
    if (this.isConnected) this.send(request)
  }

  private send({cursor, policy}: PageRequest) {
    this.secondTries.watchNetwork()
    this.watches.ask(cursor, policy)
  }

  private readonly argumentsOf = (cursor: string | null): PageArguments => {
    const {pageSize, fetchMorePageSize = pageSize, getRequestCursor} = this.options
    // The cache looks for first pages whose cursor is there, but undefined.
    if (cursor === null) return {pageSize, pageCursor: undefined}
    // One item more, or the cache would take this page for the first one.
    if (cursor === NEWS) return {pageSize: pageSize + 1, pageCursor: undefined}
    return {pageSize: fetchMorePageSize, pageCursor: getRequestCursor?.(cursor) || cursor}
  }

  private readonly receive = (
    cursor: string | null,
    {data, error, stale, operation}: OperationResult,
    origin = originOf(operation.context.requestPolicy, stale),
  ) => {
    const items = data ? readItems<Data, Item>(data, this.options) : undefined
    if (items && (!error || items.length > 0)) {
      this.take({cursor, data, error, origin, itemCount: items.length})
    } else if (origin === 'service') {
      this.fail(cursor, error ?? new CombinedError({networkError: new Error(EMPTY_RESPONSE)}))
    }
  }

  private take(answer: Answer<Data>) {
    const {request} = this.state
    const {items} = this.content
    this.setState(takeAnswer(this.state, answer))
    if (request?.isCachedShown && this.content.items !== items) this.isRefreshed = true
    this.watches.stopUnless(cursor => this.isNeeded(cursor))
    if (!request || !isAnswerTo(request, answer)) return

    // The first look into the cache happens while the screen is being drawn.
    if (this.isConnected && replacesList(request, answer)) this.options.onDataReplaced?.()
    if (request.kind === 'more' && this.content.items === items) this.goOnLater(answer)
    this.settle(request, {status: 'success', itemCount: answer.itemCount})
  }

  /** Nobody comes to the end of a list again that has not grown. */
  private goOnLater({itemCount}: Answer<Data>) {
    // Whoever hears of each page has a way of its own with empty ones.
    if (itemCount === 0 && this.options.onFetchMoreSettled) return
    this.secondTries.later(() => {
      if (this.content.nextCursor !== undefined) this.retryCurrentPage()
    })
  }

  private fail(cursor: string | null, newError: CombinedError) {
    // While the list tries by itself, nobody needs to hear more than once that it has failed.
    const {request, error = newError} = this.state
    if (request?.cursor !== cursor) return
    this.placeholder = undefined
    this.setState({request: undefined, error})
    if (request.kind === 'first') this.options.onFirstPageError?.()
    this.settle(request, {status: 'error'})

    const tryAgain = () => this.recoverFrom(error, request)
    const {triesAgain = true} = this.options
    if (request.kind === 'more' && triesAgain) this.secondTries.later(tryAgain)
    this.secondTries.onNetworkReturn(tryAgain)
  }

  /** Unless somebody has asked again since. */
  private recoverFrom(error: CombinedError, {kind}: PageRequest) {
    if (!this.isConnected || this.state.error !== error) return
    if (kind === 'first') this.revalidate()
    if (kind === 'more' && this.retryCurrentPage()) this.setState({error})
    if (kind === 'news') this.showNews()
  }

  private settle({kind}: PageRequest, notice: SettleNotice) {
    if (kind === 'more') this.options.onFetchMoreSettled?.(notice)
    if (kind === 'replacement') this.options.onRefreshSettled?.(notice)
    if (this.state.request) return
    if (this.wantsRenewal) this.showNews()
    else if (this.wantsMore) {
      this.wantsMore = false
      if (!this.fetchMore()) this.show()
    }
  }

  private isNeeded(cursor: string | null): boolean {
    const {pages, request} = this.state
    return request?.cursor === cursor || pages.some(page => page.cursor === cursor)
  }

  private isAtFirstPage(): boolean {
    const {pages} = this.state
    return pages.length <= 1 && typeof pages[0]?.cursor !== 'string'
  }

  private canFetchMore(): boolean {
    const {request} = this.state
    const isFree = !request || request.kind === 'first' || request.kind === 'news'
    return this.content.nextCursor !== undefined && isFree && !this.isPaused && !this.wantsMore
  }

  private showPull(isShown: boolean) {
    clearTimeout(this.pullTimer)
    this.pullTimer = isShown ? setTimeout(() => this.showPull(false), PULL_INDICATOR_MS) : undefined
    this.show()
  }

  private setState(change: Partial<ListState<Data>>) {
    const {pages} = this.state
    this.state = {...this.state, ...change}
    if (this.state.pages !== pages) {
      this.content = joinPages(this.state.pages, this.options, this.content.items)
    }
    this.show()
  }

  private show() {
    const result = this.present()
    if (this.result && isSame(this.result, result)) return
    this.result = result
    for (const listener of this.listeners) listener()
  }

  private present(): PaginatedQueryResult<Data, Item> {
    const {pages, request, error, hasResolvedFirstPage} = this.state
    const {data, items} = (pages.length === 0 && this.placeholder) || this.content
    const isFetching = request !== undefined && !request.isCachedShown
    return {
      data,
      items,
      fetching: isFetching,
      stale: request?.isCachedShown ?? false,
      error,
      isLoadingInitial: isFetching && request.kind === 'first' && pages.length === 0,
      isFetchingMore: request?.kind === 'more' || this.wantsMore,
      isPullingToRefresh: request?.kind === 'replacement' || this.pullTimer !== undefined,
      hasResolvedFirstPage,
      hasNextPage: this.content.nextCursor !== undefined,
      pageCount: pages.length,
      canFetchMore: this.canFetchMore(),
      fetchMore: this.fetchMore,
      retryCurrentPage: this.retryCurrentPage,
      refresh: this.refresh,
      revalidate: this.revalidate,
      showNews: this.showNews,
    }
  }
}

function originOf(policy: RequestPolicy, isStale: boolean): Answer<unknown>['origin'] {
  if (policy === 'cache-only') return 'change'
  return isStale ? 'cache' : 'service'
}

function isSame<Result extends object>(result: Result, other: Result): boolean {
  return (Object.keys(result) as (keyof Result)[]).every(name => result[name] === other[name])
}
