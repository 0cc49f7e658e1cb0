import '@/data/repositories/testing/service'
import {act, renderHook} from '@testing-library/react'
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
