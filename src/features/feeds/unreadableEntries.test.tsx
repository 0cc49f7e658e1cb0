import {act, renderHook} from '@testing-library/react'
import {createClient, type Exchange} from '@urql/core'
import type {ReactNode} from 'react'
import {Provider} from 'urql'
import {filter, map, pipe} from 'wonka'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import {useExploreCategoryElements} from './explore/useExploreElements'
import {useFollowingFeed} from './following/useFollowingFeed'
import {useForYouFeed} from './for-you/useForYouFeed'

const lamp = {__typename: 'MediaElementTile', id: 'lamp'}
const ines = {id: 'u-1', username: 'ines'}
const session = {startedAt: '2031-05-01', collaborator: ines, elementTiles: [null, lamp]}
const pageOf = (...items: unknown[]) => ({items, meta: {nextPageCursor: null}})

afterEach(() => act(() => useSessionStore.getState().signOut()))

it.each([
  ['For You', useForYouFeed, {forYou: pageOf(null, {element: null}, {element: lamp})}],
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
  act(() => useSessionStore.getState().signIn(aUser('ada')))
  const service: Exchange = () => operations =>
    pipe(
      operations,
      filter(({kind, context}) => kind === 'query' && context.requestPolicy !== 'cache-only'),
      map(operation => ({operation, data, stale: false, hasNext: false})),
    )
  const client = createClient({url: 'https://service.test', exchanges: [service]})
  const {result} = renderHook(useFeed, {
    wrapper: ({children}: {children: ReactNode}) => <Provider value={client}>{children}</Provider>,
  })
  expect(result.current.elements.map(({id}) => id)).toEqual(['lamp'])
})
