import {service} from '@/data/repositories/testing/service'
import {renderHook, waitFor} from '@testing-library/react'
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
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  useContentFilterStore.setState({settings: {...DEFAULT_CONTENT_FILTERING, explicit: 'Hide'}})

  const wrapper = ({children}: {children: ReactNode}) => (
    <Provider value={getGraphQLClient()}>{children}</Provider>
  )
  const {result} = renderHook(() => useFeedPosts({kind: 'spotlight'}), {wrapper})
  await waitFor(() => expect(result.current.posts).toMatchObject([{key: 'b'}]))
  expect(result.current.loading).toBe(false)
})
