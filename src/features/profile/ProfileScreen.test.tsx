import {refusal, service} from '@/data/repositories/testing/service'
import {act, cleanup, fireEvent, screen, waitFor} from '@testing-library/react'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import {i18n} from '@/platform/localisation'
import {renderScreen} from '@/ui/testing/renderScreen'
import {ProfileScreen} from './ProfileScreen'

const meta = {
  __typename: 'ListMetadata',
  count: 0,
  nextPageCursor: null,
  pageCursor: null,
  pageSize: 40,
}
const NOTHING = {__typename: 'List', items: [], meta}
const BEN = {
  __typename: 'UserPublicProfile',
  id: 'ben',
  name: 'Ben',
  username: 'ben',
  avatarUrl: null,
  bio: null,
  websiteUrl: null,
  socialLinks: null,
  isFollowed: false,
  isBlockedByUser: false,
  statistics: null,
  verifiedProfile: null,
}

beforeEach(async () => {
  await i18n.changeLanguage('en')
  service.reset()
  service.answers({
    GetUserProfile: {user: BEN},
    GetBlockedUsers: {blockedUsers: NOTHING},
    GetFollowers: {userFollows: NOTHING},
    UserPublicElements: {userPublicElements: NOTHING},
    UserClusters: {userClusters: NOTHING},
  })
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  useSessionStore.getState().signIn(aUser('ines'))
})
afterEach(() => act(() => useSessionStore.getState().signOut()))

const button = (name: string) => screen.findByRole('button', {name})
const press = async (name: string) => {
  const found = await waitFor(() => {
    const last = screen.getAllByRole('button', {name}).at(-1)!
    expect(last.getAttribute('aria-disabled')).not.toBe('true')
    return last
  })
  await act(async () => fireEvent.click(found))
}

it('hides the pages of somebody who is blocked until they are let back in', async () => {
  renderScreen('ProfileRoot', ProfileScreen, {userId: 'ben'})
  await press('More')
  await press('Block')
  service.answers({
    GetUserProfile: {user: {...BEN, isBlockedByUser: true}},
    BlockOtherUser: {user: {__typename: 'Group', blockOtherUser: {__typename: 'R', success: true}}},
  })
  await press('Block')
  expect(await button('Unblock')).toBeTruthy()
  await waitFor(() => expect(screen.queryByText('Collections')).toBeNull())

  const unblockOtherUser = {__typename: 'R', success: false}
  service.answers({UnblockOtherUser: {user: {__typename: 'Group', unblockOtherUser}}})
  await press('Unblock')
  expect(await screen.findByText('Failed to unblock profile')).toBeTruthy()
  expect(await button('Unblock')).toBeTruthy()

  unblockOtherUser.success = true
  await press('Unblock')
  expect(await screen.findByText('Collections')).toBeTruthy()
  expect(await button('Follow')).toBeTruthy()
})

it('offers at once what can be done with a profile that is still loading', async () => {
  const answer = Promise.withResolvers<object>()
  service.answers({GetUserProfile: answer.promise})
  renderScreen('ProfileRoot', ProfileScreen, {userId: 'bea'})
  await press('More')
  const isWaiting = async (name: string) =>
    (await button(name)).getAttribute('aria-disabled') === 'true'
  expect(await isWaiting('View canvas')).toBe(false)
  expect(await isWaiting('Report')).toBe(true)

  answer.resolve({user: {...BEN, id: 'bea'}})
  await waitFor(async () => expect(await isWaiting('Report')).toBe(false))

  cleanup()
  const refused = Promise.withResolvers<object>()
  service.answers({GetUserProfile: refused.promise})
  renderScreen('ProfileRoot', ProfileScreen, {userId: 'bert'})
  await press('More')
  refused.resolve(refusal({}))
  const retry = await button('Retry')
  service.answers({GetUserProfile: {user: {...BEN, id: 'bert'}}})
  await act(async () => fireEvent.click(retry))
  expect(await button('Follow')).toBeTruthy()
  expect(screen.queryByRole('button', {name: 'Report'})).toBeNull()
})

it('can be searched before it has loaded, until it turns out that its owner is blocked', async () => {
  renderScreen('ProfileRoot', ProfileScreen, {userId: 'ann'})
  fireEvent.click(screen.getByRole('button', {name: /^Search/}))
  expect(screen.getByRole('button', {name: 'Cancel'})).toBeTruthy()
  expect(await screen.findByText("Explore @ben's taste")).toBeTruthy()
  await press('Cancel')
  const search = screen.getByRole('button', {name: 'Search, ben'})
  await waitFor(() => expect(document.activeElement).toBe(search))

  cleanup()
  service.answers({GetUserProfile: {user: {...BEN, id: 'bo', isBlockedByUser: true}}})
  renderScreen('ProfileRoot', ProfileScreen, {userId: 'bo'})
  fireEvent.click(screen.getByRole('button', {name: /^Search/}))
  expect(await button('Unblock')).toBeTruthy()
  expect(screen.queryByRole('button', {name: 'Cancel'})).toBeNull()
})
