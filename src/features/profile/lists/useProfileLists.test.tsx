import {service} from '@/data/repositories/testing/service'
import {act, renderHook, waitFor} from '@testing-library/react'
import type {ReactNode} from 'react'
import {Provider} from 'urql'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {getGraphQLClient} from '@/data/client/graphqlClient'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import type {UploadRecord} from '@/features/uploads/uploadRules'
import {useUploadStore} from '@/features/uploads/uploadStore'
import {aScreen} from '@/platform/testing/aScreen'
import {useProfileLists} from './useProfileLists'

const page = (ids: string[], nextPageCursor: string | null = null) => ({
  __typename: 'ElementTileList',
  items: ids.map(id => ({__typename: 'MediaElementTile', id})),
  meta: {__typename: 'ListMetadata', count: 9, nextPageCursor, pageCursor: null, pageSize: 40},
})

function openLists(refetch = async () => {}) {
  const {Screen, leaveAndReturn} = aScreen()
  const {result} = renderHook(() => useProfileLists({ownerId: 'ines', refetch}), {
    wrapper: ({children}: {children: ReactNode}) => (
      <Provider value={getGraphQLClient()}>
        <Screen>{children}</Screen>
      </Provider>
    ),
  })
  return {result, leaveAndReturn}
}

it('keeps all loaded works for whoever comes back, and begins anew when pulled', async () => {
  useSessionStore.getState().signIn(aUser('ines'))
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  service.answers({
    UserClusters: {userClusters: {...page([]), __typename: 'ClusterList'}},
    UserPublicElements: ({meta}) => ({
      userPublicElements: meta.pageCursor ? page(['lamp']) : page(['vase', 'pear'], 'more'),
    }),
  })
  const refetch = jest.fn(async () => {})
  const {result, leaveAndReturn} = openLists(refetch)
  const works = () => result.current.works.elements.map(({id}) => id)
  await waitFor(() => expect(works()).toEqual(['vase', 'pear']))
  act(() => void result.current.works.fetchMore())
  await waitFor(() => expect(works()).toHaveLength(3))

  await leaveAndReturn()
  expect(refetch).toHaveBeenCalledTimes(1)
  expect(result.current.works.fetching).toBe(false)
  expect(works()).toEqual(['vase', 'pear', 'lamp'])

  // Photos in a collection change what is said of that.
  const asked = () => service.sent().filter(name => name === 'UserClusters').length
  const askedBefore = asked()
  const upload = {jobId: 'pot', userId: 'ines', clusterId: 'kiln', completedAt: 1} as UploadRecord
  act(() => useUploadStore.setState({records: [upload]}))
  await waitFor(() => expect(asked()).toBe(askedBefore + 1))
  expect(works()).toHaveLength(3)

  await act(() => result.current.pullRefresh())
  await waitFor(() => expect(works()).toEqual(['vase', 'pear']))
})

it('shows a new collection first, and what others hold by now, though more were loaded', async () => {
  useSessionStore.getState().signIn(aUser('ines'))
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  const owner = {__typename: 'UserPublicProfile', id: 'ines', username: 'ines'}
  const clusters = (counts: Record<string, number>, nextPageCursor: string | null = null) => {
    const items = Object.entries(counts).map(([id, numberOfElements]) => {
      return {__typename: 'Cluster', id, name: id, numberOfElements, owner}
    })
    const {meta} = page([], nextPageCursor)
    return {userClusters: {__typename: 'ClusterList', items, meta}}
  }
  let newest: Record<string, number> = {kiln: 0}
  service.answers({
    UserClusters: ({meta}) => (meta.pageCursor ? clusters({pots: 0}) : clusters(newest, 'more')),
    UserPublicElements: {userPublicElements: page([])},
  })
  const {result, leaveAndReturn} = openLists()
  const shown = () =>
    result.current.clusters.collections.map(({name, elementCount}) => `${name} ${elementCount}`)
  await waitFor(() => expect(shown()).toEqual(['kiln 0']))
  act(() => void result.current.clusters.fetchMore())
  await waitFor(() => expect(shown()).toEqual(['kiln 0', 'pots 0']))

  newest = {trip: 2, kiln: 3}
  await leaveAndReturn()
  await waitFor(() => expect(shown()).toEqual(['trip 2', 'kiln 3', 'pots 0']))
})
