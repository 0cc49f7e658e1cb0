import {service} from '@/data/repositories/testing/service'
import {act, screen, waitFor} from '@testing-library/react'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {answerBlocked} from '@/data/repositories/testing/answerBlocked'
import {aUser} from '@/data/repositories/testing/aUser'
import {setBlocked} from '@/ui/people'
import {renderScreen} from '@/ui/testing/renderScreen'
import {ProfilesTab} from './ProfilesTab'

it('no longer lists somebody who was found, opened and blocked', async () => {
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  useSessionStore.getState().signIn(aUser('ines'))
  const items = ['ann', 'bo'].map(id => ({__typename: 'SearchUser', id, name: id, username: id}))
  const users = {items, meta: {nextPageCursor: null}}
  const done = {__typename: 'MutationResponse', success: true}
  service.answers({SearchUsers: {search: {users}}, BlockOtherUser: {user: {blockOtherUser: done}}})
  answerBlocked()

  renderScreen('Search', () => (
    <ProfilesTab searchTerm="a" bottomInset={0} onProfilePress={() => {}} />
  ))
  expect(await screen.findByText('@bo')).toBeTruthy()
  await act(() => setBlocked('bo', true))
  await waitFor(() => expect(screen.queryByText('@bo')).toBeNull())
  expect(screen.getByText('@ann')).toBeTruthy()
})
