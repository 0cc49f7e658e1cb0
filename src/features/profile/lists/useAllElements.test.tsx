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
import {useGlobalCreateFlowStore} from '@/ui/opening'
import {useAllElements} from './useAllElements'

it('begins with what was made meanwhile, however far the user has read on', async () => {
  useSessionStore.getState().signIn(aUser('ines'))
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  const newest = ['pot']
  service.answers({
    GetAllElementsUser: ({meta: {pageCursor}}) => ({
      allElements: {
        __typename: 'ElementTileList',
        items: (pageCursor ? ['cup'] : newest).map(id => ({__typename: 'MediaElementTile', id})),
        meta: {count: newest.length + 1, nextPageCursor: pageCursor ? null : 'more'},
      },
    }),
  })
  const {result} = renderHook(() => useAllElements(), {
    wrapper: ({children}: {children: ReactNode}) => (
      <Provider value={getGraphQLClient()}>{children}</Provider>
    ),
  })
  const shown = () => result.current.elements.map(({id}) => id)
  await waitFor(() => expect(shown()).toEqual(['pot']))
  act(() => void result.current.fetchMore())
  await waitFor(() => expect(shown()).toEqual(['pot', 'cup']))

  newest.unshift('note')
  act(() => useGlobalCreateFlowStore.getState().markCreated())
  await waitFor(() => expect(shown()).toEqual(['note', 'pot', 'cup']))

  newest.unshift('photo')
  const upload = {jobId: 'photo', userId: 'ines', clusterId: 'kiln', completedAt: 1} as UploadRecord
  act(() => useUploadStore.setState({records: [upload]}))
  await waitFor(() => expect(shown()).toEqual(['photo', 'note', 'pot', 'cup']))
  expect(result.current.totalCount).toBe(4)
})
