import {service} from '@/data/repositories/testing/service'
import {act, fireEvent, renderHook, screen, waitFor} from '@testing-library/react'
import {i18n} from '@/platform/localisation'
import {renderScreen} from '@/ui/testing/renderScreen'
import {useChannelPanelStore} from '../channels/channelPanelStore'
import {useHomeChannels} from '../channels/homeChannelsStore'
import {HomeScreen} from './HomeScreen'

it('leads to a channel that was pinned just now, before its page is there', async () => {
  renderScreen('HomeRoot', HomeScreen)
  const {mine, setMine} = renderHook(useHomeChannels).result.current
  const last = mine.at(-1)!
  await act(async () => setMine(mine.slice(0, -1)))

  await act(async () => {
    setMine(mine)
    useChannelPanelStore.getState().select?.(last)
  })
  expect(useChannelPanelStore.getState().activeKey).toBe(last)
})

it('shows what was pinned on another phone before more is pinned here', async () => {
  await i18n.changeLanguage('en')
  const pin = (...mine: string[]) =>
    service.answers({HomeChannels: {homeChannels: {catalog: [], mine, communities: []}}})
  const {result} = renderHook(useHomeChannels)
  pin('forYou', 'following', 'art')
  renderScreen('HomeRoot', HomeScreen)
  await waitFor(() => expect(result.current.mine).toHaveLength(3))

  pin('forYou', 'following', 'art', 'film')
  fireEvent.click(screen.getByLabelText('Channels'))
  await waitFor(() => expect(result.current.mine).toHaveLength(4))
})
