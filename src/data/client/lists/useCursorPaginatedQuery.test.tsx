import {NavigationContext} from '@react-navigation/native'
import {act, renderHook} from '@testing-library/react'
import {createClient, makeErrorResult, type Client, type Exchange} from '@urql/core'
import type {ComponentProps, ReactNode} from 'react'
import {Provider} from 'urql'
import {filter, fromPromise, map, mergeMap, pipe, takeUntil} from 'wonka'
import {operation} from '@/data/operations/document'
import {tellServiceReturn} from '@/platform/connection/serviceReturn'
import {setOnline} from '@/platform/testing/setOnline'
import {fastCacheExchange} from '../cache/fastCacheExchange'
import {createListMerger} from './listMergers'
import type {CursorPaginationOptions, PaginatedQueryArgs} from './paginatedQuery'
import {useCursorPaginatedQuery} from './useCursorPaginatedQuery'

type Plant = {__typename: 'Plant'; id: string; name: string}
type Plants = {
  __typename: 'Query'
  plants: {__typename: 'PlantList'; items: Plant[]; meta: {nextPageCursor: string | null}}
}
type Meta = {pageSize: number; pageCursor?: string}
type PlantVariables = {bed: string; meta: Meta}

const PlantsDocument = operation<Plants, PlantVariables>`
  query Plants($bed: ID!, $meta: ListMetadataInput!) {
    __typename
    plants(bed: $bed, meta: $meta) {
      __typename
      items { __typename id name }
      meta { __typename nextPageCursor }
    }
  }
`

const RenamePlantDocument = operation<object, {id: string; name: string}>`
  mutation RenamePlant($id: ID!, $name: String!) {
    __typename
    plant { __typename rename(id: $id, name: $name) { __typename id name } }
  }
`

function aPage(ids: string[], nextPageCursor: string | null = null): Plants {
  const items = ids.map((id): Plant => ({__typename: 'Plant', id, name: `Plant ${id}`}))
  const meta = {__typename: 'ListMetadata', nextPageCursor}
  return {__typename: 'Query', plants: {__typename: 'PlantList', items, meta}}
}

/** Answers every request by hand, in any order. */
function aService() {
  const requests: {variables: PlantVariables; answer: (page: object) => Promise<void>}[] = []

  const exchange: Exchange = () => operations =>
    pipe(
      operations,
      filter(({kind}) => kind !== 'teardown'),
      mergeMap(asked => {
        const answered = new Promise<object>(resolve => {
          requests.push({
            variables: asked.variables as PlantVariables,
            answer: page => act(async () => resolve(page)),
          })
        })
        const isDropped = filter<typeof asked>(
          ({kind, key}) => kind === 'teardown' && key === asked.key,
        )
        return pipe(
          fromPromise(answered),
          map(page =>
            page instanceof Error
              ? makeErrorResult(asked, page)
              : {operation: asked, data: page, stale: false, hasNext: false},
          ),
          takeUntil(isDropped(operations)),
        )
      }),
    )
  return {exchange, requests, latest: () => requests.at(-1)!}
}

/** Calls each of the plants "Fern". */
async function rename(ids: string[], service: ReturnType<typeof aService>, client: Client) {
  for (const id of ids) {
    const variables = {id, name: 'Fern'}
    void client.mutation(RenamePlantDocument.node, variables).toPromise()
    const renamed = {__typename: 'Plant', ...variables}
    await service
      .latest()
      .answer({__typename: 'Mutation', plant: {__typename: 'PlantGroup', rename: renamed}})
  }
}

const options: CursorPaginationOptions<Plants, Plant> = {
  pageSize: 24,
  fetchMorePageSize: 12,
  getItems: data => data.plants.items,
  getNextCursor: data => data.plants.meta.nextPageCursor,
  mergeData: createListMerger('plants'),
}

function showList({
  service = aService(),
  more = {},
  navigation,
  ...args
}: Partial<PaginatedQueryArgs<PlantVariables>> & {
  navigation?: ComponentProps<typeof NavigationContext>['value']
  service?: ReturnType<typeof aService>
  more?: Partial<typeof options>
} = {}) {
  const client = createClient({
    url: 'https://garden.example',
    exchanges: [fastCacheExchange(), service.exchange],
    preferGetMethod: false,
  })
  const rendered = renderHook(
    (changes: Partial<PaginatedQueryArgs<PlantVariables>>) =>
      useCursorPaginatedQuery(
        PlantsDocument,
        {variables: {bed: 'south'}, ...args, ...changes},
        {...options, ...more},
      ),
    {wrapper: inClient(client, navigation), initialProps: {}},
  )
  const list = () => rendered.result.current
  return {...rendered, client, service, list, ids: () => list().items.map(({id}) => id)}
}

function inClient(client: Client, navigation?: ComponentProps<typeof NavigationContext>['value']) {
  return function Garden({children}: {children: ReactNode}) {
    return (
      <NavigationContext value={navigation}>
        <Provider value={client}>{children}</Provider>
      </NavigationContext>
    )
  }
}

it('loads page after page, and shows nothing twice', async () => {
  const {service, list, ids} = showList()
  expect(list()).toMatchObject({isLoadingInitial: true, items: []})
  expect(service.latest().variables.meta).toEqual({pageSize: 24, pageCursor: undefined})

  await service.latest().answer(aPage(['a', 'b', 'c'], 'after-c'))
  expect(list()).toMatchObject({isLoadingInitial: false, hasNextPage: true, fetching: false})

  act(() => expect(list().fetchMore()).toBe(true))
  expect(list().fetchMore()).toBe(false)
  expect(list().isFetchingMore).toBe(true)
  expect(service.latest().variables.meta).toEqual({pageSize: 12, pageCursor: 'after-c'})

  await service.latest().answer(aPage(['c', 'd']))
  expect(ids()).toEqual(['a', 'b', 'c', 'd'])
  expect(list()).toMatchObject({isFetchingMore: false, hasNextPage: false})
  expect(service.requests).toHaveLength(2)
})

it('keeps what is shown while it refreshes, then starts again at the first page', async () => {
  const {service, list, ids} = showList()
  await service.latest().answer(aPage(['a', 'b'], 'after-b'))
  act(() => void list().fetchMore())
  await service.latest().answer(aPage(['c']))

  act(() => list().refresh())
  expect(ids()).toEqual(['a', 'b', 'c'])
  expect(list()).toMatchObject({isPullingToRefresh: true, isLoadingInitial: false})

  await service.latest().answer(aPage(['z', 'a'], 'after-a'))
  expect(ids()).toEqual(['z', 'a'])
  expect(list().hasNextPage).toBe(true)
})

it('keeps what is shown when a page fails, and asks for the same page again', async () => {
  const onFetchMoreSettled = jest.fn()
  const {service, list, ids} = showList({more: {onFetchMoreSettled}})
  await service.latest().answer(aPage(['a'], 'after-a'))
  act(() => void list().fetchMore())
  await service.latest().answer(new Error('the bridge is out'))

  expect(ids()).toEqual(['a'])
  expect(list().error?.networkError?.message).toBe('the bridge is out')
  expect(list()).toMatchObject({isFetchingMore: false, hasNextPage: true})

  act(() => expect(list().retryCurrentPage()).toBe(true))
  expect(list()).toMatchObject({error: undefined, isFetchingMore: true})
  await service.latest().answer(aPage(['b']))
  expect(ids()).toEqual(['a', 'b'])
  expect(onFetchMoreSettled.mock.calls).toEqual([
    [{status: 'error'}],
    [{status: 'success', itemCount: 1}],
  ])
})

it('loads what failed as soon as the phone is back online', async () => {
  const become = (state: 'online' | 'offline') => act(async () => setOnline(state === 'online'))
  const {service, list, ids} = showList()
  await become('offline')
  await service.latest().answer(new Error('offline'))
  await become('online')
  await service.latest().answer(aPage(['a'], 'after-a'))

  act(() => void list().fetchMore())
  await become('offline')
  await become('online')
  await service.latest().answer(new Error('timed out'))
  expect(service.latest().variables.meta.pageCursor).toBe('after-a')
  await service.latest().answer(aPage(['b']))
  expect(ids()).toEqual(['a', 'b'])

  await become('offline')
  await become('online')
  expect(service.requests).toHaveLength(4)
})

it('loads what failed as soon as the service is back', async () => {
  const {service, ids} = showList()
  await service.latest().answer(new Error('the gate is closed'))
  await act(async () => tellServiceReturn())
  await service.latest().answer(aPage(['a']))
  expect(ids()).toEqual(['a'])
})

it('tries a later page again by itself, thrice at most, before the user comes to the end anew', async () => {
  jest.useFakeTimers()
  const {service, list, ids} = showList()
  await service.latest().answer(aPage(['a'], 'after-a'))
  act(() => void list().fetchMore())
  for (const seconds of [2, 4, 8, 60]) {
    await service.latest().answer(new Error(`the bridge is out, for ${seconds} seconds`))
    await act(() => jest.advanceTimersByTimeAsync(seconds * 1_000))
    expect(list().error?.message).toMatch('for 2 seconds')
  }
  expect(service.requests).toHaveLength(5)

  act(() => void list().fetchMore())
  await service.latest().answer(new Error('the bridge is out'))
  await act(() => jest.advanceTimersByTimeAsync(2_000))
  await service.latest().answer(aPage(['b']))
  expect(ids()).toEqual(['a', 'b'])
  expect(list().error).toBeUndefined()
  jest.useRealTimers()
})

it.each([
  ['is empty', []],
  ['holds only what is there already', ['a']],
])('goes on by itself after a page that %s, thrice at most', async (_, page) => {
  jest.useFakeTimers()
  const {service, list, ids} = showList()
  await service.latest().answer(aPage(['a'], 'page 2'))
  act(() => void list().fetchMore())
  for (const [index, seconds] of [2, 4, 8, 60].entries()) {
    await service.latest().answer(aPage(page, `page ${index + 3}`))
    await act(() => jest.advanceTimersByTimeAsync(seconds * 1_000))
  }
  expect(service.requests).toHaveLength(5)

  act(() => void list().fetchMore())
  expect(service.latest().variables.meta.pageCursor).toBe('page 6')
  await service.latest().answer(aPage(page, 'page 7'))
  await act(() => jest.advanceTimersByTimeAsync(2_000))
  await service.latest().answer(aPage(['b']))
  expect(ids()).toEqual(['a', 'b'])
  jest.useRealTimers()
})

it('goes no further by itself once somebody has asked for more', async () => {
  jest.useFakeTimers()
  const {service, list} = showList()
  await service.latest().answer(aPage(['a'], 'page 2'))
  act(() => void list().fetchMore())
  await service.latest().answer(aPage([], 'page 3'))
  act(() => void list().fetchMore())
  await service.latest().answer(aPage(['b'], 'page 4'))
  await act(() => jest.advanceTimersByTimeAsync(60_000))
  expect(service.requests).toHaveLength(3)
  jest.useRealTimers()
})

it('can ask again from within the news that the first page failed', async () => {
  const retry = {current: () => {}}
  const {service, list, ids} = showList({more: {onFirstPageError: () => retry.current()}})
  retry.current = () => list().revalidate()

  await service.latest().answer(new Error('the bridge is out'))
  expect(list()).toMatchObject({isLoadingInitial: true, error: undefined})
  await service.latest().answer(aPage(['a']))
  expect(ids()).toEqual(['a'])
  expect(service.requests).toHaveLength(2)
})

it.each([
  ['names a page again', aPage(['b'], 'after-a')],
  ['has a hole where the list was', {__typename: 'Query', plants: null} as unknown as Plants],
])('survives a service that %s', async (_, answer) => {
  const {service, list, ids} = showList()
  await service.latest().answer(aPage(['a'], 'after-a'))
  act(() => void list().fetchMore())
  await service.latest().answer(answer)

  const isFailure = answer.plants === null
  expect(ids()).toEqual(isFailure ? ['a'] : ['a', 'b'])
  expect(list().hasNextPage).toBe(isFailure)
  expect(Boolean(list().error)).toBe(isFailure)
})

it('starts anew with other variables, showing the old answer until the new one is there', async () => {
  const {service, list, ids, rerender} = showList()
  await service.latest().answer(aPage(['a'], 'after-a'))

  rerender({variables: {bed: 'north'}})
  expect(list()).toMatchObject({isLoadingInitial: true, hasNextPage: false})
  expect(ids()).toEqual(['a'])
  await service.latest().answer(aPage(['n']))
  expect(ids()).toEqual(['n'])

  rerender({variables: {bed: 'west'}, pause: true})
  expect(list()).toMatchObject({items: [], fetching: false, isLoadingInitial: false})
  expect(service.requests).toHaveLength(2)
})

it('puts the next page in place of the list if told to refresh that way', async () => {
  const onRefreshSettled = jest.fn()
  const {service, list, ids} = showList({more: {refreshFromNextPage: true, onRefreshSettled}})
  await service.latest().answer(aPage(['a'], 'after-a'))

  act(() => list().refresh())
  expect(ids()).toEqual(['a'])
  expect(service.latest().variables.meta.pageCursor).toBe('after-a')
  await service.latest().answer(aPage(['b'], 'after-b'))
  expect(ids()).toEqual(['b'])
  expect(onRefreshSettled).toHaveBeenCalledWith({status: 'success', itemCount: 1})
})

it('gives the same items and actions until something changes', async () => {
  const {service, list, rerender} = showList()
  await service.latest().answer(aPage(['a', 'b'], 'after-b'))
  const before = list()
  rerender({variables: {bed: 'south'}})
  expect(list()).toBe(before)

  act(() => list().revalidate())
  await service.latest().answer(aPage(['a', 'b'], 'after-b'))
  expect(list().items).toBe(before.items)

  act(() => list().revalidate())
  await service.latest().answer(aPage(['new', 'a', 'b'], 'after-b'))
  expect(list().items[1]).toBe(before.items[0])
  expect(list().fetchMore).toBe(before.fetchMore)
})

it('asks once more after an answer if told to look again before it came', async () => {
  const {service, list, ids} = showList()
  act(() => {
    list().revalidate()
    list().revalidate()
  })
  expect(service.requests).toHaveLength(1)
  await service.latest().answer(aPage(['a']))
  expect(service.requests).toHaveLength(2)
  await service.latest().answer(aPage(['new', 'a']))
  expect(ids()).toEqual(['new', 'a'])
  expect(service.requests).toHaveLength(2)
})

it('puts news before all pages, which go on as they were', async () => {
  const {service, client, list, ids} = showList()
  await service.latest().answer(aPage(['a', 'b'], 'after-b'))
  act(() => void list().fetchMore())
  act(() => {
    list().showNews()
    list().revalidate()
  })
  await service.latest().answer(aPage(['c'], 'after-c'))
  await service.latest().answer(aPage(['new', 'a'], 'after-a'))
  expect(ids()).toEqual(['new', 'a', 'b', 'c'])
  await rename(['new', 'b'], service, client)
  expect(list().items.map(({name}) => name)).toEqual(['Fern', 'Plant a', 'Fern', 'Plant c'])

  act(() => void list().fetchMore())
  expect(service.latest().variables.meta.pageCursor).toBe('after-c')
  await service.latest().answer(aPage(['d']))
  expect(ids()).toEqual(['new', 'a', 'b', 'c', 'd'])
})

it('shows at once what is changed elsewhere, on every page', async () => {
  const {service, client, list} = showList()
  await service.latest().answer(aPage(['a', 'b'], 'after-b'))
  act(() => void list().fetchMore())
  await service.latest().answer(aPage(['c', 'd']))
  const before = list().items

  await rename(['a', 'c'], service, client)
  expect(list().items.map(({name}) => name)).toEqual(['Fern', 'Plant b', 'Fern', 'Plant d'])
  expect(list().items[1]).toBe(before[1])
})

it('shows at once what the cache knows, and then what the service says', async () => {
  const {service, client, unmount} = showList()
  await service.latest().answer(aPage(['a'], 'after-a'))
  unmount()

  const again = renderHook(
    () => useCursorPaginatedQuery(PlantsDocument, {variables: {bed: 'south'}}, options),
    {wrapper: inClient(client)},
  )
  const list = () => again.result.current
  expect(list()).toMatchObject({items: [{id: 'a'}], stale: true, hasResolvedFirstPage: false})
  // Short lists reach their end at once: the next page has to wait for the true first one.
  act(() => expect(list().fetchMore()).toBe(true))
  expect(service.requests).toHaveLength(2)

  await service.latest().answer(aPage(['new', 'a'], 'after-new'))
  expect(list()).toMatchObject({items: [{id: 'new'}, {id: 'a'}], hasResolvedFirstPage: true})
  expect(service.latest().variables.meta.pageCursor).toBe('after-new')
})

it('refreshes from the first page while that of last time waits for it', async () => {
  const more = {refreshFromNextPage: true}
  const {service, client, unmount} = showList({more})
  await service.latest().answer(aPage(['a'], 'after-a'))
  unmount()

  const variables = {bed: 'south'}
  const again = renderHook(
    () =>
      useCursorPaginatedQuery(
        PlantsDocument,
        {variables, requestPolicy: 'network-only'},
        {...options, ...more},
      ),
    {wrapper: inClient(client)},
  )
  act(() => again.result.current.refresh())
  expect(service.latest().variables.meta.pageCursor).toBeUndefined()
  await service.latest().answer(aPage(['new'], 'after-new'))
  expect(again.result.current).toMatchObject({items: [{id: 'new'}], hasResolvedFirstPage: true})

  act(() => again.result.current.refresh())
  expect(service.latest().variables.meta.pageCursor).toBe('after-new')
})

it('joins no page of last time to a first page that has changed since', async () => {
  const {service, client, list, unmount} = showList()
  await service.latest().answer(aPage(['a', 'b'], 'page 2'))
  act(() => void list().fetchMore())
  await service.latest().answer(aPage(['c', 'd']))
  unmount()

  const again = renderHook(
    () => useCursorPaginatedQuery(PlantsDocument, {variables: {bed: 'south'}}, options),
    {wrapper: inClient(client)},
  )
  const ids = () => again.result.current.items.map(({id}) => id)
  await service.latest().answer(aPage(['new', 'a'], 'page 2'))
  act(() => void again.result.current.fetchMore())
  expect(ids()).toEqual(['new', 'a'])
  await service.latest().answer(aPage(['b', 'c']))
  expect(ids()).toEqual(['new', 'a', 'b', 'c'])
})

it('asks again when the user comes back to the screen, unless more pages are there', async () => {
  const listeners = new Map<string, () => void>()
  const leaveAndReturn = () => act(() => ['blur', 'focus'].forEach(name => listeners.get(name)?.()))
  const navigation = {
    isFocused: () => true,
    addListener(name: string, listener: () => void) {
      listeners.set(name, listener)
      return () => listeners.delete(name)
    },
  } as unknown as ComponentProps<typeof NavigationContext>['value']
  const {service, list, ids} = showList({refetchOnFocus: true, navigation})
  act(() => listeners.get('focus')?.())
  await service.latest().answer(aPage(['a'], 'after-a'))
  expect(service.requests).toHaveLength(1)

  leaveAndReturn()
  expect(ids()).toEqual(['a'])
  await service.latest().answer(aPage(['b'], 'after-b'))
  expect(ids()).toEqual(['b'])

  act(() => void list().fetchMore())
  await service.latest().answer(aPage(['c']))
  leaveAndReturn()
  expect(service.requests).toHaveLength(3)
})
