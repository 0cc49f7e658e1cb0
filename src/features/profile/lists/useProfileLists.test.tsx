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

it('keeps all loaded works for whoever comes back, and begins anew when pulled', async () => {
  useSessionStore.getState().signIn(aUser('ines'))
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  service.answers({
    UserClusters: {userClusters: {...page([]), __typename: 'ClusterList'}},
    UserPublicElements: ({meta}) => ({
      userPublicElements: meta.pageCursor ? page(['lamp']) : page(['vase', 'pear'], 'more'),
    }),
  })
  const {Screen, leaveAndReturn} = aScreen()
  const refetch = jest.fn(async () => {})
  const {result} = renderHook(() => useProfileLists({ownerId: 'ines', refetch}), {
    wrapper: ({children}: {children: ReactNode}) => (
      <Provider value={getGraphQLClient()}>
        <Screen>{children}</Screen>
      </Provider>
    ),
  })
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
