import {refusal, service} from './testing/service'
import {act, renderHook, waitFor} from '@testing-library/react'
import type {ReactNode} from 'react'
import {Provider} from 'urql'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {getGraphQLClient} from '@/data/client/graphqlClient'
import {queryOnce} from '@/data/client/requests'
import {GetBlockedUsersDocument} from '@/data/operations/social'
import {setOnline} from '@/platform/testing/setOnline'
import {useSessionStore} from './session/sessionStore'
import {answerBlocked} from './testing/answerBlocked'
import {aUser} from './testing/aUser'
import {useWithoutBlocked} from './useWithoutBlocked'

const people = ['ann', 'bo', 'cleo']
const idOf = (id: string) => id

it('draws a list again only when somebody else is blocked, not whenever that is asked', async () => {
  service.reset()
  service.answers({GetBlockedUsers: refusal({})})
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  useSessionStore.getState().signIn(aUser('ines'))
  const draw = jest.fn(() => useWithoutBlocked(people, idOf))
  const wrapper = ({children}: {children: ReactNode}) => (
    <Provider value={getGraphQLClient()}>{children}</Provider>
  )
  const {result} = renderHook(draw, {wrapper})
  await waitFor(() => expect(service.sent()).toContain('GetBlockedUsers'))
  expect(result.current).toEqual(people)

  answerBlocked('bo')
  await act(async () => setOnline(false))
  await act(async () => setOnline(true))
  await waitFor(() => expect(result.current).toEqual(['ann', 'cleo']))

  draw.mockClear()
  const askAgain = () => act(() => queryOnce(GetBlockedUsersDocument, {userId: 'ines'}))
  await askAgain()
  expect(draw).not.toHaveBeenCalled()

  answerBlocked('bo', 'cleo')
  await askAgain()
  expect(result.current).toEqual(['ann'])
})
