import '@/data/repositories/testing/service'
import {act, fireEvent, screen} from '@testing-library/react'
import {Text} from 'react-native'
import {renderScreen} from '@/ui/testing/renderScreen'
import {SelfSearchingOverlay} from './SelfSearchingOverlay'

it('shows what the newest term finds, however late an older answer comes', async () => {
  const answers: Record<string, PromiseWithResolvers<{id: string}[]>> = {
    art: Promise.withResolvers(),
    arch: Promise.withResolvers(),
  }
  const search = jest.fn(async (term: string) => answers[term]?.promise ?? [])
  renderScreen('Search', () => (
    <SelfSearchingOverlay
      name="Notes"
      badgeImage={null}
      search={search}
      renderItem={({id}, width) => <Text>{`${id}, ${width} wide`}</Text>}
      onClose={() => {}}
      onBack={() => {}}
    />
  ))
  const field = screen.getByRole('textbox')
  for (const term of ['art', ' arch ']) {
    fireEvent.change(field, {target: {value: term}})
    fireEvent.keyDown(field, {key: 'Enter'})
  }
  await act(async () => answers.arch?.resolve([{id: 'Portal'}]))
  await act(async () => answers.art?.resolve([{id: 'Poster'}]))

  expect(await screen.findByText('Portal, 197 wide')).toBeTruthy()
  expect(screen.queryByText(/Poster/)).toBeNull()
  expect(search.mock.calls).toEqual([['art'], ['arch']])
})
