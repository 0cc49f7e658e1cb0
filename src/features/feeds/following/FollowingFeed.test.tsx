import {service} from '@/data/repositories/testing/service'
import {type NavigationProp, type ParamListBase, StackActions} from '@react-navigation/native'
import {act, screen, waitFor} from '@testing-library/react'
import {createRef, useEffect} from 'react'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {repositories} from '@/data/repositories/repositories'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {readCachedFollowingData} from '@/data/repositories/session/snapshots'
import {answerBlocked} from '@/data/repositories/testing/answerBlocked'
import {aUser} from '@/data/repositories/testing/aUser'
import {i18n} from '@/platform/localisation'
import {setBlocked} from '@/ui/people'
import {renderScreen} from '@/ui/testing/renderScreen'
import {FollowingFeed} from './FollowingFeed'

const BEN = {__typename: 'Profile', id: 'ben', username: 'ben'}
const LAMP = {__typename: 'MediaElementTile', id: 'lamp'}
const SESSION = {
  __typename: 'Session',
  startedAt: '2031-05-01',
  collaborator: BEN,
  elementTiles: [LAMP],
}
const answer = (...items: object[]) => ({
  FollowingFeed: {followingFeed: {__typename: 'Feed', items, meta: {__typename: 'Meta'}}},
})

const noList = createRef<null>()
let navigation: NavigationProp<ParamListBase>

function Home(props: {navigation: typeof navigation}) {
  useEffect(() => {
    navigation = props.navigation
  }, [props.navigation])
  return (
    <FollowingFeed
      headerHeight={0}
      listRef={noList}
      scrollHandler={jest.fn()}
      onContentSizeChange={() => {}}
      pagerActive
    />
  )
}

it('offers a newcomer to find friends, and has what these saved when they come back, until one is blocked', async () => {
  await i18n.changeLanguage('en')
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  useSessionStore.getState().signIn(aUser('ada'))
  service.answers(answer())
  answerBlocked()
  renderScreen('HomeRoot', Home)
  expect(await screen.findByText('Your feed is taking shape')).toBeTruthy()
  expect(screen.getByRole('button', {name: 'Connect contacts'})).toBeTruthy()

  act(() => navigation.dispatch(StackActions.push('HomeRoot')))
  await waitFor(() => expect(screen.getAllByText('Your feed is taking shape')).toHaveLength(2))
  service.answers(answer(SESSION))
  act(() => navigation.goBack())
  await waitFor(() => expect(screen.queryByText('Your feed is taking shape')).toBeNull())

  // The next start begins anew, without those whom the user no longer follows.
  const done = {__typename: 'MutationResponse', success: true}
  service.answers({
    BlockOtherUser: {user: {blockOtherUser: done}},
    UnfollowUser: {userFollow: {delete: done}},
  })
  expect(readCachedFollowingData('ada')).toBeTruthy()
  await act(() => repositories.profile.setFollowing(BEN.id, false))
  expect(readCachedFollowingData('ada')).toBeNull()

  await act(() => setBlocked(BEN.id, true))
  expect(await screen.findByText('Your feed is taking shape')).toBeTruthy()
})
