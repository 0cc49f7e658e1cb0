import {service} from '@/data/repositories/testing/service'
import {act, fireEvent, screen, waitFor} from '@testing-library/react'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import {i18n} from '@/platform/localisation'
import {renderScreen} from '@/ui/testing/renderScreen'
import {ProfileConnectionsScreen} from './ProfileConnectionsScreen'

const ANN = {
  __typename: 'UserPublicProfile',
  id: 'ann',
  fullName: 'Ann',
  username: 'ann',
  avatarUrl: null,
  isFollowed: false,
  verifiedProfile: null,
}
const meta = {
  __typename: 'ListMetadata',
  count: 1,
  nextPageCursor: null,
  pageCursor: null,
  pageSize: 20,
}

beforeEach(async () => {
  await i18n.changeLanguage('en')
  service.reset()
  const row = {__typename: 'UserFollow', followerId: 'ann', followeeId: 'ann'}
  const both = {items: [{...row, follower: ANN, followee: ANN}], meta}
  service.answers({
    GetUserProfile: {user: null},
    GetFollowers: {userFollows: {__typename: 'UserFollowList', ...both}},
    GetFollowing: {userFollows: {__typename: 'UserFollowList', ...both}},
    GetFollowedClusters: {clusters: {__typename: 'ClusterList', items: [], meta}},
  })
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  useSessionStore.getState().signIn(aUser('ines'))
})
afterEach(() => act(() => useSessionStore.getState().signOut()))

const answer = (success: boolean) => ({__typename: 'MutationResponse', success})
/** On the page that shows, and on the one beside it. */
const buttons = (action: string) =>
  screen.queryAllByRole('button', {name: `${action}, Ann`, hidden: true})
const press = (action: string) => act(async () => fireEvent.click(buttons(action)[0]!))

it('shows on both pages whom one follows from one of them, and takes back what is refused', async () => {
  renderScreen('ProfileConnections', ProfileConnectionsScreen)
  await waitFor(() => expect(buttons('Follow')).toHaveLength(2))

  service.answers({FollowUser: {userFollow: {__typename: 'Group', create: answer(true)}}})
  await press('Follow')
  await waitFor(() => expect(buttons('Following')).toHaveLength(2))

  service.answers({UnfollowUser: {userFollow: {__typename: 'Group', delete: answer(false)}}})
  await press('Following')
  expect(await screen.findByText('Failed to unfollow user')).toBeTruthy()
  expect(buttons('Following')).toHaveLength(2)

  const statistics = {__typename: 'UserStatistics', numberOfFollowing: 6}
  service.answers({
    GetUserProfile: {user: {...ANN, id: 'ines', statistics}},
    UnfollowUser: {userFollow: {__typename: 'Group', delete: answer(true)}},
  })
  await press('Following')
  expect(await screen.findAllByText('6 Following')).toBeTruthy()
})

it('shows whom one has unfollowed on another phone since one followed them here', async () => {
  service.answers({FollowUser: {userFollow: {__typename: 'Group', create: answer(true)}}})
  const {unmount} = renderScreen('ProfileConnections', ProfileConnectionsScreen)
  await waitFor(() => expect(buttons('Follow')).toHaveLength(2))
  await press('Follow')
  await waitFor(() => expect(buttons('Following')).toHaveLength(2))
  unmount()

  renderScreen('ProfileConnections', ProfileConnectionsScreen)
  await waitFor(() => expect(buttons('Follow')).toHaveLength(2))
})
