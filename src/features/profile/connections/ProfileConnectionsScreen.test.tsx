import {service} from '@/data/repositories/testing/service'
import {StackActions} from '@react-navigation/native'
import {act, fireEvent, screen, waitFor} from '@testing-library/react'
import {useEffect} from 'react'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {repositories} from '@/data/repositories/repositories'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {answerBlocked} from '@/data/repositories/testing/answerBlocked'
import {aUser} from '@/data/repositories/testing/aUser'
import {i18n} from '@/platform/localisation'
import type {ScreenProps} from '@/platform/pages/navigation'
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

const row = {__typename: 'UserFollow', followerId: 'ann', followeeId: 'ann'}
const followed = {
  __typename: 'UserFollowList',
  items: [{...row, follower: ANN, followee: ANN}],
  meta,
}

beforeEach(async () => {
  await i18n.changeLanguage('en')
  service.reset()
  answerBlocked()
  service.answers({
    GetUserProfile: {user: null},
    GetFollowers: {userFollows: followed},
    GetFollowing: {userFollows: followed},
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

it.each([
  ['whom one has followed on their own page', 'GetFollowing'],
  ['who has followed one meanwhile', 'GetFollowers'],
])('lists %s, once one comes back from there', async (_who, operation) => {
  const nobody = {__typename: 'UserFollowList', items: [], meta}
  service.answers({[operation]: {userFollows: nobody}})
  let navigation!: ScreenProps<'ProfileConnections'>['navigation']
  renderScreen('ProfileConnections', (props: ScreenProps<'ProfileConnections'>) => {
    useEffect(() => {
      navigation = props.navigation
    })
    return <ProfileConnectionsScreen {...props} />
  })
  await waitFor(() => expect(buttons('Follow')).toHaveLength(1))

  act(() => navigation.dispatch(StackActions.push('ProfileConnections')))
  await waitFor(() => expect(buttons('Follow')).toHaveLength(2))
  service.answers({[operation]: {userFollows: followed}})
  act(() => navigation.goBack())
  await waitFor(() => expect(buttons('Follow')).toHaveLength(2))
})

it('no longer lists a collection that one has unfollowed on its own page', async () => {
  const owner = {__typename: 'UserPublicProfile', id: 'ann', username: 'ann'}
  const items = ['Pots', 'Vases'].map(name => ({
    __typename: 'Cluster',
    id: name,
    name,
    slug: name,
    coverImageUrl: null,
    numberOfElements: 3,
    owner,
    coverImage: null,
    isFollowed: true,
    cover: null,
  }))
  service.answers({
    GetFollowedClusters: {clusters: {__typename: 'ClusterList', items, meta}},
    UnfollowCluster: {cluster: {__typename: 'ClusterMutationGroup', unfollow: answer(true)}},
  })
  renderScreen('ProfileConnections', ProfileConnectionsScreen)
  expect(await screen.findByText('Pots')).toBeTruthy()
  await act(() => repositories.cluster.setFollowing('Pots', false))
  await waitFor(() => expect(screen.queryByText('Pots')).toBeNull())
  expect(screen.getByText('Vases')).toBeTruthy()
})
