import {service} from '@/data/repositories/testing/service'
import {act, renderHook, waitFor} from '@testing-library/react'
import type {ReactNode} from 'react'
import {Provider} from 'urql'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {getGraphQLClient} from '@/data/client/graphqlClient'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import {useSearchHistory} from './useSearchHistory'

const BEN = {__typename: 'UserPublicProfile', id: 'ben', name: null, username: 'ben.ito'}
const LAMPS = {__typename: 'Cluster', id: 'lamps', name: 'Lamps', owner: BEN}
const VISIT_TO_BEN = {__typename: 'VisitedUserGlobalSearchHistoryEntry', userId: 'ben', user: BEN}
const ENTRIES = [
  {__typename: 'SearchTermGlobalSearchHistoryEntry', searchTerm: 'ben'},
  VISIT_TO_BEN,
  {__typename: 'VisitedClusterGlobalSearchHistoryEntry', clusterId: 'lamps', cluster: LAMPS},
  {__typename: 'VisitedClusterGlobalSearchHistoryEntry', clusterId: 'gone', cluster: null},
]

it('remembers terms, people and collections, and forgets them unless the service refuses', async () => {
  useSessionStore.getState().signIn(aUser('ines'))
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  let entries = ENTRIES
  const history = (content: object) => ({
    globalSearchHistory: {__typename: 'GlobalSearchHistory', ownerId: 'ines', ...content},
  })
  service.answers({
    SearchGlobalSearchHistory: () => history({entries}),
    ForgetGlobalSearchHistoryVisitedUser() {
      entries = entries.filter(entry => entry !== VISIT_TO_BEN)
      return history({forgetVisitedUser: {success: true}})
    },
    RememberGlobalSearchHistoryVisitedUser() {
      entries = [VISIT_TO_BEN, ...entries]
      return history({rememberVisitedUser: {success: true}})
    },
    ForgetAllGlobalSearchHistory: {errors: [{message: 'Not now'}]},
  })
  const {result} = renderHook(() => useSearchHistory(true), {
    wrapper: ({children}: {children: ReactNode}) => (
      <Provider value={getGraphQLClient()}>{children}</Provider>
    ),
  })
  const shown = () => result.current.items.map(({label, subtitle = ''}) => label + subtitle)
  await waitFor(() => expect(shown()).toEqual(['ben', 'ben.ito@ben.ito', 'Lamps@ben.ito']))

  await act(() => result.current.forgetVisitedUser('ben'))
  expect(shown()).toEqual(['ben', 'Lamps@ben.ito'])

  await act(() => result.current.rememberVisitedUser('ben'))
  act(() => void result.current.clearHistory())
  expect(shown()).toEqual([])
  const everything = ['ben.ito@ben.ito', 'ben', 'Lamps@ben.ito']
  await waitFor(() => expect(shown()).toEqual(everything))

  service.answers({SearchGlobalSearchHistory: {errors: [{message: 'Not now'}]}})
  const before = service.sent().length
  act(() => void result.current.forgetVisitedUser('ben'))
  await waitFor(() => expect(service.sent()).toHaveLength(before + 2))
  await act(() => new Promise(resolve => setTimeout(resolve, 100)))
  expect(shown()).toEqual(['ben', 'Lamps@ben.ito'])
})
