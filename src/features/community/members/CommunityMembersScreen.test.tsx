import {act, fireEvent, screen} from '@testing-library/react'
import type {CommunityMember} from '@/data/repositories/records/communities'
import {repositories} from '@/data/repositories/repositories'
import {i18n} from '@/platform/localisation'
import {renderScreen} from '@/ui/testing/renderScreen'
import {CommunityMembersScreen} from './CommunityMembersScreen'

const {communities} = repositories
const member = (id: string, isOwner = false): CommunityMember => ({
  user: {id, username: id, fullName: null, avatarUrl: null},
  isOwner,
  joinedAt: '',
})

async function press(name: string) {
  const button = await screen.findByRole('button', {name})
  await act(async () => fireEvent.click(button))
}

beforeEach(() => i18n.changeLanguage('en'))
afterEach(() => jest.restoreAllMocks())

it('bans a member with their posts, after a question', async () => {
  const items = [member('ada', true), member('ben')]
  jest.spyOn(communities, 'listMembers').mockResolvedValue({items, nextCursor: null})
  const ban = jest.spyOn(communities, 'ban').mockResolvedValue()
  renderScreen('CommunityMembers', CommunityMembersScreen, {communityId: 'film', mode: 'members'})

  await press('More')
  await press('Ban')
  expect(await screen.findByText('Ban @ben?')).toBeTruthy()
  expect(ban).not.toHaveBeenCalled()
  await press('Ban')
  expect(await screen.findByText('Banned')).toBeTruthy()
  expect(ban).toHaveBeenCalledWith('film', 'ben', true)
  expect(screen.queryByText('@ben')).toBeNull()
  expect(screen.getByText('@ada')).toBeTruthy()
})

it('keeps whom the service keeps', async () => {
  const {user} = member('ben')
  jest.spyOn(communities, 'listBans').mockResolvedValue([{user, createdAt: ''}])
  jest.spyOn(communities, 'unban').mockRejectedValueOnce(new Error('busy')).mockResolvedValue()
  renderScreen('CommunityMembers', CommunityMembersScreen, {communityId: 'film', mode: 'bans'})

  await press('Unban')
  expect(await screen.findByText('Something went wrong, please try again')).toBeTruthy()
  await press('Unban')
  expect(await screen.findByText('No one is banned')).toBeTruthy()
})
