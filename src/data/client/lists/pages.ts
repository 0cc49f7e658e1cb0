import type {CombinedError, RequestPolicy} from '@urql/core'

/** What a page was asked for with: null stands for the first, undefined for one given at the start. */
export type Page<Data> = {cursor: string | null | undefined; data: Data}

/** In place of the cursor, for the page of news before the first one. */
export const NEWS = ''

export type PageRequest = {
  /** A replacement takes the place of the whole list, unless it is empty. News stand before it. */
  kind: 'first' | 'more' | 'replacement' | 'news'
  cursor: string | null
  policy: RequestPolicy
  /** Whether an answer of the cache will do until the service's is there. */
  takesCached: boolean
  isCachedShown?: boolean
}

export type ListState<Data> = {
  pages: readonly Page<Data>[]
  request?: PageRequest
  error?: CombinedError
  hasResolvedFirstPage: boolean
}

export type Answer<Data> = {
  cursor: string | null
  data: Data
  itemCount: number
  /** The service may send a part of the answer with an error. */
  error?: CombinedError
  /** `change`: something was done in the app, and the cache has worked out what follows. */
  origin: 'service' | 'cache' | 'change'
}

/** The answer to the request under way moves the list on; any other only keeps it up to date. */
export function takeAnswer<Data>(state: ListState<Data>, answer: Answer<Data>): ListState<Data> {
  const {request} = state
  if (!request || !isAnswerTo(request, answer)) return keepUpToDate(state, answer)

  const isFinal = answer.origin === 'service'
  const isReplaced = replacesList(request, answer)
  return {
    pages: isReplaced ? [toPage(answer)] : addPage(state.pages, toPage(answer)),
    request: request.kind === 'first' && !isFinal ? {...request, isCachedShown: true} : undefined,
    error: answer.error,
    hasResolvedFirstPage:
      state.hasResolvedFirstPage || (isReplaced && isFinal && answer.error === undefined),
  }
}

export function isAnswerTo(
  request: PageRequest,
  {cursor, origin}: Pick<Answer<unknown>, 'cursor' | 'origin'>,
): boolean {
  if (request.cursor !== cursor) return false
  return origin === 'service' || (origin === 'cache' && request.takesCached)
}

export function replacesList({kind}: PageRequest, {itemCount}: Answer<unknown>): boolean {
  return kind === 'first' || (kind === 'replacement' && itemCount > 0)
}

/**
 * Pages keep their places while the user reads on: what the service says later about one of several
 * would shift the others. A change made in the app shows at once.
 */
function keepUpToDate<Data>(state: ListState<Data>, answer: Answer<Data>): ListState<Data> {
  const {pages} = state
  const isOnlyPage = pages.length === 1 && answer.cursor === null
  if (answer.error || !(isOnlyPage || answer.origin === 'change')) return state

  const outdated = pages.find(page => page.cursor === answer.cursor)
  if (!outdated || outdated.data === answer.data) return state
  return {...state, pages: pages.map(page => (page === outdated ? toPage(answer) : page))}
}

/** A page that is asked for again takes its own place. */
function addPage<Data>(pages: readonly Page<Data>[], page: Page<Data>) {
  const others = pages.filter(({cursor}) => cursor !== page.cursor)
  return page.cursor === NEWS ? [page, ...others] : [...others, page]
}

function toPage<Data>({cursor, data}: Answer<Data>): Page<Data> {
  return {cursor, data}
}
