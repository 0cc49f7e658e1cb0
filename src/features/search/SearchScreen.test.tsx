import {service} from '@/data/repositories/testing/service'
import {act, fireEvent, screen, waitFor} from '@testing-library/react'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {useClusterStore} from '@/data/repositories/clusterStore'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {answerBlocked} from '@/data/repositories/testing/answerBlocked'
import {aUser} from '@/data/repositories/testing/aUser'
import {i18n} from '@/platform/localisation'
import {setBlocked} from '@/ui/people'
import {renderScreen} from '@/ui/testing/renderScreen'
import {SearchScreen} from './SearchScreen'

beforeEach(async () => {
  await i18n.changeLanguage('en')
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  useSessionStore.getState().signIn(aUser('ines'))
})

function type(text: string) {
  const field = screen.getByRole('textbox')
  act(() => field.focus())
  fireEvent.change(field, {target: {value: text}})
  return field
}

it('lists no collection any more that was opened there and deleted', async () => {
  const owner = {__typename: 'UserPublicProfile', id: 'ines', username: 'ines'}
  const items = ['Harbours', 'Harps', 'Hares'].map(name => ({
    __typename: 'Cluster',
    id: name,
    name,
    owner,
  }))
  const searchClusters = {items, meta: {nextPageCursor: null}}
  service.answers({
    GlobalSearchTypeaheadClusters: {searchClusters},
    SearchClusters: {searchClusters},
  })
  renderScreen('Search', SearchScreen)

  async function openAndDelete(name: string) {
    expect(await screen.findByText(name)).toBeTruthy()
    act(() => useClusterStore.getState().addDeletedClusterId(name))
    await waitFor(() => expect(screen.queryByText(name)).toBeNull())
    expect(screen.getByText('Hares')).toBeTruthy()
  }
  const field = type('har')
  await openAndDelete('Harbours')
  fireEvent.keyDown(field, {key: 'Enter'})
  await openAndDelete('Harps')
})

it('suggests nobody any more who was opened there and blocked', async () => {
  const items = ['ann', 'anouk'].map(id => ({__typename: 'SearchUser', id, name: id, username: id}))
  const done = {__typename: 'MutationResponse', success: true}
  service.answers({
    SearchAutocomplete: {search: {users: {items}, autocompleteSuggestions: {items: []}}},
    BlockOtherUser: {user: {blockOtherUser: done}},
  })
  answerBlocked()
  renderScreen('Search', SearchScreen)
  type('an')
  expect(await screen.findByText('@ann')).toBeTruthy()

  await act(() => setBlocked('ann', true))
  await waitFor(() => expect(screen.queryByText('@ann')).toBeNull())
  expect(screen.getByText('@anouk')).toBeTruthy()
})
