import {service} from '@/data/repositories/testing/service'
import {act, screen, waitFor} from '@testing-library/react'
import {createRef} from 'react'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {answerBlocked} from '@/data/repositories/testing/answerBlocked'
import {aUser} from '@/data/repositories/testing/aUser'
import {i18n} from '@/platform/localisation'
import {setBlocked} from '@/ui/people'
import {renderScreen} from '@/ui/testing/renderScreen'
import {ExploreTabContent} from './ExploreTabContent'

const LAMP = {__typename: 'MediaElementTile', id: 'lamp', owner: {__typename: 'Profile', id: 'ben'}}
const noList = createRef<null>()

function Home() {
  return (
    <ExploreTabContent
      tabKey="art"
      channel="art"
      headerHeight={0}
      listRef={noList}
      scrollHandler={jest.fn()}
      onContentSizeChange={() => {}}
      pagerActive
    />
  )
}

it('shows no pictures any more of somebody who was blocked', async () => {
  await i18n.changeLanguage('en')
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  useSessionStore.getState().signIn(aUser('ada'))
  answerBlocked()
  const success = {__typename: 'MutationResponse', success: true}
  service.answers({
    ChannelElements: {
      channelElements: {__typename: 'Feed', items: [LAMP], meta: {__typename: 'Meta'}},
    },
    BlockOtherUser: {user: {blockOtherUser: success}},
  })
  renderScreen('HomeRoot', Home)
  await waitFor(() => expect(service.sent()).toContain('ChannelElements'))
  await act(async () => {})
  expect(screen.queryByText(i18n.t('home.channelEmpty'))).toBeNull()

  await act(() => setBlocked('ben', true))
  expect(await screen.findByText(i18n.t('home.channelEmpty'))).toBeTruthy()
})
