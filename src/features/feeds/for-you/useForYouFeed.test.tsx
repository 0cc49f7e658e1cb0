import {act, renderHook} from '@testing-library/react'
import {createClient, type Exchange, makeErrorResult, type Operation} from '@urql/core'
import type {ReactNode} from 'react'
import {AppState} from 'react-native'
import {Provider} from 'urql'
import {filter, fromPromise, fromValue, mergeMap, pipe} from 'wonka'
import {repositories} from '@/data/repositories/repositories'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {readCachedForYouData} from '@/data/repositories/session/snapshots'
import {aUser} from '@/data/repositories/testing/aUser'
import {type ForYouFeedOptions, useForYouFeed} from './useForYouFeed'

type Answer = {ids: string[]; next?: string | null} | Error

const ADA = aUser('ada')
const isReady = jest.fn(async () => ({status: 'ready', repaired: false}) as const)

/** Answers each request with what `answerTo` says of its cursor. */
function openFeed(
  answerTo: (cursor?: string) => Answer | Promise<Answer>,
  options?: ForYouFeedOptions,
) {
  const cursors: (string | undefined)[] = []

  function ask(operation: Operation) {
    const cursor: string | undefined = operation.variables?.meta.pageCursor
    cursors.push(cursor)
    const answer = answerTo(cursor)
    return answer instanceof Promise
      ? fromPromise(answer.then(later => respond(operation, later)))
      : fromValue(respond(operation, answer))
  }
  function respond(operation: Operation, answer: Answer) {
    if (answer instanceof Error) return makeErrorResult(operation, answer)
    const items = answer.ids.map(id => ({element: {__typename: 'MediaElementTile', id}}))
    const meta = {nextPageCursor: answer.next ?? null}
    return {operation, data: {forYou: {items, meta}}, stale: false, hasNext: false}
  }
  const exchange: Exchange = () => operations =>
    pipe(
      operations,
      filter(({kind, context}) => kind === 'query' && context.requestPolicy !== 'cache-only'),
      mergeMap(ask),
    )
  const client = createClient({url: 'https://service.test', exchanges: [exchange]})
  const hook = renderHook(() => useForYouFeed(options), {
    wrapper: ({children}: {children: ReactNode}) => <Provider value={client}>{children}</Provider>,
  })
  return {
    ...hook,
    cursors,
    feed: () => hook.result.current,
    ids: () => hook.result.current.elements.map(({id}) => id),
    pass: (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms)),
  }
}

let tellAppState: (state: 'active' | 'background') => void

beforeEach(() => {
  jest.useFakeTimers()
  jest.replaceProperty(repositories, 'feed', {
    ...repositories.feed,
    ensureForYouFeedReady: isReady,
  })
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    tellAppState = listener
    return {remove() {}}
  })
  useSessionStore.getState().signIn(ADA)
})

afterEach(() => {
  act(() => useSessionStore.getState().signOut())
  jest.restoreAllMocks()
  jest.clearAllMocks()
  jest.useRealTimers()
})

describe('a page with nothing in it', () => {
  const emptyAfterFirst = (cursor?: string): Answer =>
    cursor ? {ids: [], next: cursor} : {ids: ['a'], next: 'one'}

  it('is asked for again seven times, ever more slowly, and then only by hand', async () => {
    const {feed, cursors, pass, ids} = openFeed(emptyAfterFirst)
    act(() => void feed().loadMore())
    expect(cursors).toEqual([undefined, 'one'])
    expect(feed().showTailSkeletons).toBe(true)
    expect(feed().loadMore()).toBe(false)

    const waits = [2000, 4000, 8000, 8000, 8000, 8000, 8000]
    for (const [attempt, wait] of waits.entries()) {
      await pass(wait - 1)
      expect(cursors).toHaveLength(2 + attempt)
      await pass(1)
      expect(cursors).toHaveLength(3 + attempt)
    }
    await pass(60_000)
    expect(cursors).toHaveLength(9)
    expect(feed().showTailSkeletons).toBe(false)
    expect(ids()).toEqual(['a'])

    await act(async () => expect(feed().loadMore()).toBe(true))
    expect(feed().loadMore()).toBe(false)
    expect(cursors).toHaveLength(10)
  })

  it('is asked for no more often when that fails', async () => {
    const {feed, cursors, pass} = openFeed(cursor => {
      if (cursor && cursors.length > 2) return new Error('no network')
      return emptyAfterFirst(cursor)
    })
    act(() => void feed().loadMore())
    for (const [attempt, wait] of [2000, 4000, 8000, 8000].entries()) {
      await pass(wait - 1)
      expect(cursors).toHaveLength(2 + attempt)
      await pass(1)
    }
  })

  it('is asked for at once when the user comes back to the app', async () => {
    const {feed, cursors, pass} = openFeed(emptyAfterFirst)
    act(() => void feed().loadMore())
    await pass(60_000)
    act(() => tellAppState('active'))
    expect(cursors).toHaveLength(10)
    await pass(4000)
    expect(cursors).toHaveLength(11)
  })

  it.each<[string, Answer]>([
    ['failed', new Error('no network')],
    ['took its time', {ids: ['a'], next: 'one'}],
  ])('is asked for again also after a refresh that %s', async (_, answer) => {
    const refreshed = Promise.withResolvers<Answer>()
    let first: Answer | Promise<Answer> = {ids: ['a'], next: 'one'}
    let later: Answer = {ids: [], next: 'one'}
    const {feed, pass, ids} = openFeed(cursor => (cursor ? later : first))
    act(() => void feed().loadMore())
    first = refreshed.promise
    act(() => feed().refresh())
    await pass(10_000)
    later = {ids: ['b']}
    refreshed.resolve(answer)
    await pass(10_000)
    expect(ids()).toEqual(['a', 'b'])
    expect(feed().showTailSkeletons).toBe(false)
  })

  it('leads on to the next cursor, and the wait ends with new elements', async () => {
    const pages: Record<string, Answer> = {one: {ids: [], next: 'two'}, two: {ids: ['b']}}
    const {feed, cursors, pass, ids} = openFeed(cursor =>
      cursor ? pages[cursor]! : {ids: ['a'], next: 'one'},
    )
    act(() => void feed().loadMore())
    await pass(2000)
    expect(cursors).toEqual([undefined, 'one', 'two'])
    expect(ids()).toEqual(['a', 'b'])
    expect(feed().showTailSkeletons).toBe(false)
  })
})

describe('a failure', () => {
  it('of the first page is mended once, and again after a refresh', async () => {
    const {feed, cursors, pass} = openFeed(() => new Error('no network'))
    expect(feed()).toMatchObject({loading: true, isFirstPageMissing: false})
    await pass(0)
    expect(cursors).toHaveLength(2)
    expect(isReady).toHaveBeenCalledTimes(1)
    expect(feed().isFirstPageMissing).toBe(true)

    act(() => feed().refresh())
    await pass(0)
    expect(isReady).toHaveBeenCalledTimes(2)
    expect(cursors).toHaveLength(4)
  })

  it('of a later page leaves the list, and the page is asked for at once, and a little later', async () => {
    let failures = 2
    const {feed, cursors, pass, ids} = openFeed(cursor => {
      if (!cursor) return {ids: ['a'], next: 'one'}
      failures -= 1
      return failures < 0 ? {ids: ['b']} : new Error('no network')
    })
    act(() => void feed().loadMore())
    expect(ids()).toEqual(['a'])
    await pass(0)
    expect(cursors).toEqual([undefined, 'one', 'one'])
    await pass(4000)
    expect(cursors).toEqual([undefined, 'one', 'one', 'one'])
    expect(ids()).toEqual(['a', 'b'])
  })
})

describe('the next start', () => {
  const idsOf = (data = readCachedForYouData('ada')) =>
    data?.forYou?.items.map(({element}) => element.id)

  it('finds the first page, or what the last refresh brought', async () => {
    const pages: Record<string, Answer> = {one: {ids: ['b']}}
    const {feed} = openFeed(cursor => (cursor ? pages[cursor]! : {ids: ['a'], next: 'one'}))
    expect(idsOf()).toEqual(['a'])
    act(() => feed().refresh())
    expect(idsOf()).toEqual(['b'])
  })

  it('shows the saved page until the service answers, unless it is too short or outdated', async () => {
    openFeed(() => ({ids: ['a', 'b']})).unmount()
    const offline = async (options?: ForYouFeedOptions) => {
      const {ids, pass} = openFeed(() => new Error('no network'), options)
      await pass(0)
      return ids()
    }

    expect(await offline()).toEqual(['a', 'b'])
    expect(await offline({minimumInitialDataItems: 3})).toEqual([])
    expect(await offline({ignorePersistedFeed: true})).toEqual([])
    expect(openFeed(() => ({ids: ['c']})).ids()).toEqual(['c'])
  })
})
