import {act, fireEvent, screen, waitFor} from '@testing-library/react'
import {repositories} from '@/data/repositories/repositories'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import {i18n} from '@/platform/localisation'
import {renderScreen} from '@/ui/testing/renderScreen'
import {CommunityScreen} from './CommunityScreen'

const FILM = 'c0000000-0000-4000-8000-000000000001'

beforeEach(async () => {
  await i18n.changeLanguage('en')
  useSessionStore.getState().signIn(aUser('u-me'))
})
afterEach(() => {
  act(() => useSessionStore.getState().signOut())
  jest.restoreAllMocks()
})

async function press(name: string) {
  const button = await screen.findByRole('button', {name})
  await act(async () => fireEvent.click(button))
}

it('is joined at once and left after a question, unless the service refuses', async () => {
  const leave = jest.spyOn(repositories.communities, 'leave')
  renderScreen('CommunityDetail', CommunityScreen, {communityId: FILM, name: 'Film'})
  await press('Join')
  expect(await screen.findByText(/129 members/)).toBeTruthy()

  leave.mockRejectedValueOnce(new Error('busy'))
  await press('Joined')
  expect(leave).not.toHaveBeenCalled()
  await press('Leave')
  expect(await screen.findByText("Couldn't leave, please try again")).toBeTruthy()

  await press('Joined')
  await press('Leave')
  await waitFor(() => expect(screen.getByRole('button', {name: 'Join'})).toBeTruthy())
  expect(screen.getByText(/128 members/)).toBeTruthy()
})

it('is joined also when only the answer got lost', async () => {
  const {communities} = repositories
  const join = communities.join.bind(communities)
  jest.spyOn(communities, 'join').mockImplementationOnce(async id => {
    await join(id)
    throw new Error('timed out')
  })
  renderScreen('CommunityDetail', CommunityScreen, {communityId: FILM, name: 'Film'})
  await press('Join')
  expect(await screen.findByRole('button', {name: 'Joined'})).toBeTruthy()
  expect(screen.getByText(/129 members/)).toBeTruthy()
})

it('can be loaded again where that has failed, and is only unavailable where there is none', async () => {
  const getCommunity = jest.spyOn(repositories.communities, 'getCommunity')
  getCommunity.mockRejectedValueOnce(new Error('busy')).mockResolvedValueOnce(null)
  renderScreen('CommunityDetail', CommunityScreen, {communityId: FILM, name: 'Film'})
  await press('Retry')
  expect(await screen.findByText('This community is unavailable')).toBeTruthy()
  expect(screen.queryByRole('button', {name: 'Retry'})).toBeNull()
})
