import {service} from '@/data/repositories/testing/service'
import {renderHook, waitFor} from '@testing-library/react'
import type {ReactNode} from 'react'
import {Provider} from 'urql'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {getGraphQLClient} from '@/data/client/graphqlClient'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aConversation} from '@/data/repositories/testing/aConversation'
import {answerBlocked} from '@/data/repositories/testing/answerBlocked'
import {aUser} from '@/data/repositories/testing/aUser'
import {onEvent} from '../store/events'
import {useNotice} from './useNotice'

it('hears whom the user has blocked or let back in on another phone', async () => {
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  useSessionStore.getState().signIn(aUser('ann'))
  answerBlocked()
  const {result} = renderHook(() => useNotice(aConversation('chat', 1), false), {
    wrapper: ({children}: {children: ReactNode}) => (
      <Provider value={getGraphQLClient()}>{children}</Provider>
    ),
  })
  await waitFor(() => expect(service.sent()).toContain('GetBlockedUsers'))
  expect(result.current).toBeUndefined()

  answerBlocked('bo')
  onEvent({type: 'chat.blocked', userId: 'bo', blocked: true})
  await waitFor(() => expect(result.current).toBeDefined())

  answerBlocked()
  onEvent({type: 'chat.blocked', userId: 'bo', blocked: false})
  await waitFor(() => expect(result.current).toBeUndefined())
})
