import {act, renderHook} from '@testing-library/react'
import {createClient, type Exchange} from '@urql/core'
import type {ReactNode} from 'react'
import {Provider} from 'urql'
import {filter, map, pipe} from 'wonka'
import {fastCacheExchange} from '@/data/client/cache/fastCacheExchange'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {readCachedForYouData} from '@/data/repositories/session/snapshots'
import {aUser} from '@/data/repositories/testing/aUser'
import {useExploreCategories} from './explore/useExploreCategories'
import {useExploreCategoryElements} from './explore/useExploreElements'
import {useFollowingFeed} from './following/useFollowingFeed'
import {useForYouFeed} from './for-you/useForYouFeed'

const lamp = {__typename: 'MediaElementTile', id: 'lamp'}
const ines = {id: 'u-1', username: 'ines'}
const session = {startedAt: '2031-05-01', collaborator: ines, elementTiles: [null, lamp]}
const pageOf = (...items: unknown[]) => ({items, meta: {nextPageCursor: null}})

const FOR_YOU = {forYou: pageOf(null, {element: null}, {element: lamp})}

beforeEach(() => act(() => useSessionStore.getState().signIn(aUser('ada'))))
afterEach(() => act(() => useSessionStore.getState().signOut()))

function open<Feed>(useFeed: () => Feed, data: object): Feed {
  const service: Exchange = () => operations =>
    pipe(
      operations,
      filter(({kind, context}) => kind === 'query' && context.requestPolicy !== 'cache-only'),
      map(operation => ({operation, data, stale: false, hasNext: false})),
    )
  const client = createClient({
    url: 'https://service.test',
    exchanges: [fastCacheExchange(), service],
  })
  const wrapper = ({children}: {children: ReactNode}) => (
    <Provider value={client}>{children}</Provider>
  )
  return renderHook(useFeed, {wrapper}).result.current
}

it.each<[string, () => {elements: readonly {id: string}[]}, object]>([
  ['For You', useForYouFeed, FOR_YOU],
  [
    'Following',
    useFollowingFeed,
    {followingFeed: pageOf(null, {...session, collaborator: null}, session)},
  ],
  [
    'Explore',
    () => useExploreCategoryElements({categoryId: 'art'}),
    {categoryElements: pageOf(null, lamp)},
  ],
])('%s shows the rest when an entry is null or broken', (_, useFeed, data) => {
  expect(open(useFeed, data).elements.map(({id}) => id)).toEqual(['lamp'])
})

it('lists the categories that can be read, by the keys of their channels', () => {
  const categories = {items: [null, {id: 'art', name: 'Art'}]}
  expect(open(useExploreCategories, {categories}).categories).toEqual([{key: 'art', name: 'Art'}])
})

it('leaves a sound feed for the next start', () => {
  open(useForYouFeed, FOR_YOU)
  expect(readCachedForYouData('ada')?.forYou?.items).toEqual([{element: lamp}])
})
