import {service} from '@/data/repositories/testing/service'
import {act, renderHook, waitFor} from '@testing-library/react'
import type {ReactNode} from 'react'
import {Provider} from 'urql'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {getGraphQLClient} from '@/data/client/graphqlClient'
import {
  DEFAULT_CONTENT_FILTERING,
  useContentFilterStore,
} from '@/data/repositories/contentFiltering'
import {useFeedPosts} from './useFeedPosts'

const post = (id: string, details: object = {}) => ({
  __typename: 'MediaElementTile',
  id,
  createdAt: '2031-05-01',
  ...details,
})

const wrapper = ({children}: {children: ReactNode}) => (
  <Provider value={getGraphQLClient()}>{children}</Provider>
)

beforeEach(() => tokenStore.set({accessToken: 'access', refreshToken: 'refresh'}))

it('goes on to the next page while all so far is hidden', async () => {
  const pages = {
    first: {
      items: [post('a', {media: {notSafeForWorkStatus: 'EXPLICIT'}})],
      meta: {nextPageCursor: 'second'},
    },
    second: {items: [post('b')], meta: {nextPageCursor: null}},
  }
  service.answers({
    SpotlightPosts: ({meta}) => ({
      spotlightElements: meta.pageCursor === 'second' ? pages.second : pages.first,
    }),
  })
  useContentFilterStore.setState({settings: {...DEFAULT_CONTENT_FILTERING, explicit: 'Hide'}})

  const {result} = renderHook(() => useFeedPosts({kind: 'spotlight'}), {wrapper})
  await waitFor(() => expect(result.current.posts).toMatchObject([{key: 'b'}]))
  expect(result.current.loading).toBe(false)
})

it('shows no posts any more of a community that was left, however far the user has read on', async () => {
  const from = (community: string) => ({post: {community: {id: community, name: community}}})
  const pages = {
    first: {items: [post('a', from('film'))], meta: {nextPageCursor: 'second'}},
    second: {items: [post('b', from('kiln')), post('c', from('film'))], meta: {}},
  }
  service.answers({
    ChannelPosts: ({meta}) => ({
      channelElements: meta.pageCursor === 'second' ? pages.second : pages.first,
    }),
  })
  const {result, rerender} = renderHook(
    (except: {id: string}[]) => useFeedPosts({kind: 'channel', channel: 'joined'}, except),
    {wrapper, initialProps: [] as {id: string}[]},
  )
  const keys = () => result.current.posts.map(({key}) => key)
  await waitFor(() => expect(keys()).toEqual(['a']))
  act(() => void result.current.loadMore())
  await waitFor(() => expect(keys()).toEqual(['a', 'b', 'c']))
  rerender([{id: 'film'}])
  expect(keys()).toEqual(['b'])
})
