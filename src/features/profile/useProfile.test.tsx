import {refusal, service} from '@/data/repositories/testing/service'
import {act, renderHook, waitFor} from '@testing-library/react'
import type {ReactNode} from 'react'
import {Provider} from 'urql'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {clearGraphQLCache, getGraphQLClient} from '@/data/client/graphqlClient'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import {useFollowPeople} from '@/ui/people'
import {useProfile} from './useProfile'
import {useRelation} from './useRelation'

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

const wrapper = ({children}: {children: ReactNode}) => (
  <Provider value={getGraphQLClient()}>{children}</Provider>
)

function openProfile(userId?: string, options?: {withFollowerPreview: boolean}) {
  const {result, unmount} = renderHook(() => useProfile({userId, ...options}), {wrapper})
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

it('lets the whole app know of a name that was changed on another phone, and asks no more for each new number', async () => {
  const user = aProfile('ines', 'Ines Prado')
  const me = {__typename: 'User', id: 'ines', username: 'ines', fullName: 'Ines Prado'}
  service.answers({GetUserProfile: {user}, GetMyProfile: {me}})
  const {profile} = openProfile()
  await waitFor(() => expect(useSessionStore.getState().user?.fullName).toBe('Ines Prado'))

  const statistics = {__typename: 'UserStatistics', numberOfFollowing: 7}
  service.answers({GetUserProfile: {user: {...user, statistics}}})
  await act(() => profile().refetch())
  await waitFor(() => expect(profile().profile?.followingCount).toBe(7))
  expect(service.sent().filter(name => name === 'GetMyProfile')).toHaveLength(1)
})

it('keeps places for the faces of followers, and shows the own ones of last time at once', async () => {
  const withFaces = {withFollowerPreview: true}
  const statistics = {__typename: 'UserStatistics', numberOfFollowers: 7}
  const ann = {...aProfile('ann', 'Ann'), avatarUrl: 'https://x.example/ann.jpg'}
  const follow = {__typename: 'UserFollow', followerId: 'ann', followeeId: 'ines', follower: ann}
  const meta = {__typename: 'ListMetadata', count: 1, nextPageCursor: null}
  service.answers({
    GetUserProfile: {user: {...aProfile('ines', 'Ines'), statistics}},
    GetFollowers: new Promise(() => {}),
  })
  const first = openProfile('ines', withFaces)
  const faces = ({profile}: typeof first) => profile().profile?.followerAvatars
  await waitFor(() => expect(faces(first)).toEqual([null, null, null]))
  first.close()

  clearGraphQLCache()
  const followers = (...items: object[]) => ({
    GetFollowers: {userFollows: {__typename: 'UserFollowList', items, meta}},
  })
  service.answers(followers())
  const second = openProfile('ines', withFaces)
  await waitFor(() => expect(faces(second)).toEqual([]))
  service.answers(followers(follow))
  await act(() => second.profile().refetch())
  const annsFace = {avatar: {uri: ann.avatarUrl}, seed: 'ann'}
  await waitFor(() => expect(faces(second)).toEqual([annsFace]))
  second.close()

  clearGraphQLCache()
  service.answers({GetFollowers: refusal({})})
  expect(faces(openProfile('ines', withFaces))).toEqual([annsFace])

  const ben = openProfile('ben', withFaces)
  await waitFor(() => expect(faces(ben)).toEqual([]))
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

it('lists nobody as followed whose profile was left before the service refused', async () => {
  let refuse = (_answer: object) => {}
  service.answers({
    GetUserProfile: {user: aProfile('ben', 'Ben')},
    FollowUser: new Promise<object>(resolve => (refuse = resolve)),
  })
  const list = renderHook(() => useFollowPeople())
  const isFollowed = () => list.result.current.withWish({id: 'ben', isFollowed: false}).isFollowed
  const {result, unmount} = renderHook(
    () => {
      const {profile} = useProfile({userId: 'ben'})
      return {profile, ...useRelation(profile)}
    },
    {wrapper},
  )
  await waitFor(() => expect(result.current.profile).toBeTruthy())
  act(() => result.current.toggleFollow())
  await waitFor(() => expect(isFollowed()).toBe(true))

  unmount()
  refuse(refusal({}))
  await waitFor(() => expect(isFollowed()).toBe(false))
})
