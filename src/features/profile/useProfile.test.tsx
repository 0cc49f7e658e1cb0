import {refusal, service} from '@/data/repositories/testing/service'
import {act, renderHook, waitFor} from '@testing-library/react'
import type {ReactNode} from 'react'
import {Provider} from 'urql'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {clearGraphQLCache, getGraphQLClient} from '@/data/client/graphqlClient'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import {useProfile} from './useProfile'

function aProfile(id: string, name: string) {
  return {
    __typename: 'UserPublicProfile',
    id,
    name,
    username: id,
    avatarUrl: null,
    bio: null,
    websiteUrl: null,
    socialLinks: null,
    isFollowed: false,
    isBlockedByUser: false,
    statistics: null,
    verifiedProfile: null,
  }
}

function openProfile(userId?: string) {
  const {result, unmount} = renderHook(() => useProfile({userId}), {
    wrapper: ({children}: {children: ReactNode}) => (
      <Provider value={getGraphQLClient()}>{children}</Provider>
    ),
  })
  return {profile: () => result.current, close: unmount}
}

beforeEach(() => {
  service.reset()
  service.answers({GetBlockedUsers: {blockedUsers: {__typename: 'UserList', items: []}}})
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  useSessionStore.getState().signIn(aUser('ines'))
})
afterEach(() => act(() => useSessionStore.getState().signOut()))

it('shows the own profile of last time while the service fails, and the new one after that', async () => {
  service.answers({GetUserProfile: {user: aProfile('ines', 'Ines')}})
  const lastTime = openProfile()
  await waitFor(() => expect(lastTime.profile().profile?.name).toBe('Ines'))
  lastTime.close()

  clearGraphQLCache()
  service.answers({GetUserProfile: refusal({})})
  const {profile} = openProfile(' ines ')
  expect(profile().profile?.name).toBe('Ines')
  await waitFor(() => expect(profile().error).toBeDefined())
  expect(profile().profile?.name).toBe('Ines')

  service.answers({GetUserProfile: {user: aProfile('ines', 'Ines Prado')}})
  await act(() => profile().refetch())
  await waitFor(() => expect(profile().profile?.name).toBe('Ines Prado'))
  expect(service.sent()).not.toContain('GetBlockedUsers')
})

it('goes on showing a profile that fails to load once more', async () => {
  service.answers({GetUserProfile: {user: aProfile('ben', 'Ben')}})
  const before = openProfile('ben')
  await waitFor(() => expect(before.profile().profile?.name).toBe('Ben'))
  before.close()

  service.answers({GetUserProfile: refusal({})})
  const {profile} = openProfile('ben')
  await waitFor(() => expect(profile().error).toBeDefined())
  expect(profile().profile?.name).toBe('Ben')
})

it('tells a profile that does not exist from one that failed to load', async () => {
  service.answers({GetUserProfile: refusal({})})
  const {profile} = openProfile('ben')
  await waitFor(() => expect(profile().error).toBeDefined())
  expect(profile()).toMatchObject({profile: null, notFound: false})

  service.answers({GetUserProfile: {user: null}})
  await act(() => profile().refetch())
  await waitFor(() => expect(profile().notFound).toBe(true))
})
