import {act, fireEvent, screen} from '@testing-library/react'
import {useEffect} from 'react'
import {repositories} from '@/data/repositories/repositories'
import {aTile} from '@/data/repositories/testing/aTile'
import {i18n} from '@/platform/localisation'
import {renderScreen} from '@/ui/testing/renderScreen'
import type {FeedPost} from './feedPost'
import {useModeration} from './useModeration'

const post: FeedPost = {
  key: 'p',
  element: aTile('a'),
  elements: [aTile('a')],
  initialIndex: 0,
  author: null,
  postId: 'p',
  title: null,
  body: null,
  community: {id: 'film', name: 'Film', viewerIsOwner: true},
  createdAt: null,
}
const onRemoved = jest.fn()

function Page() {
  const {openMenu, menu} = useModeration(onRemoved)
  useEffect(() => openMenu(post), [openMenu])
  return menu
}
async function press(name: string) {
  const button = await screen.findByRole('button', {name})
  await act(async () => fireEvent.click(button))
}

afterEach(() => jest.restoreAllMocks())

it('does not call a post removed that the service has kept', async () => {
  await i18n.changeLanguage('en')
  jest.spyOn(repositories.communities, 'removePost').mockResolvedValue(false)
  renderScreen('CommunityDetail', Page, {communityId: 'film', name: 'Film'})

  await press('Remove from community')
  expect(await screen.findByText('Remove this post from the community?')).toBeTruthy()
  await press('Remove from community')
  expect(await screen.findByText('Something went wrong, please try again')).toBeTruthy()
  expect(onRemoved).not.toHaveBeenCalled()
})
