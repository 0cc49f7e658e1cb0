import {act, fireEvent, screen} from '@testing-library/react'
import {repositories} from '@/data/repositories/repositories'
import {i18n} from '@/platform/localisation'
import {renderScreen} from '@/ui/testing/renderScreen'
import {ChatScreen} from './ChatScreen'

it('looks for messages once typing rests', async () => {
  await i18n.changeLanguage('en')
  const search = jest.spyOn(repositories.chat, 'searchMessages')
  jest.useFakeTimers()
  const rest = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
  renderScreen('ChatRoot', ChatScreen)
  await rest(0)

  for (const value of ['l', 'la', 'lamp']) {
    fireEvent.change(screen.getByPlaceholderText('Search'), {target: {value}})
    await rest(200)
  }
  await rest(100)
  expect(search.mock.calls).toEqual([['lamp']])
})
