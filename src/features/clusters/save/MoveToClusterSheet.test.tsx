import '@/data/repositories/testing/service'
import {act, fireEvent, screen} from '@testing-library/react'
import {LONG_LIST_PAGE_SIZE} from '@/data/repositories/listSizes'
import {repositories} from '@/data/repositories/repositories'
import {i18n} from '@/platform/localisation'
import {renderScreen} from '@/ui/testing/renderScreen'
import {MoveToClusterSheet} from './MoveToClusterSheet'

const aCollection = (name: string) => ({
  id: name,
  name,
  elementCount: 1,
  cover: null,
  isPinned: false,
})

it('finds collections beyond those that come in one go, but never the one to leave', async () => {
  await i18n.changeLanguage('en')
  const first = Array.from({length: LONG_LIST_PAGE_SIZE}, (_, place) => aCollection(`Tea ${place}`))
  const others = ['Trips', 'Trip to leave'].map(aCollection)
  jest.spyOn(repositories.profile, 'getCollections').mockResolvedValue(first)
  jest
    .spyOn(repositories.profile, 'searchCollections')
    .mockImplementation(async (_userId, term) =>
      [...first, ...others].filter(({name}) => name.toLowerCase().includes(term)),
    )
  const onSelect = jest.fn()
  const origin = {clusterId: 'Trip to leave', subClusters: []}
  renderScreen('MainTabs', () => (
    <MoveToClusterSheet visible origin={origin} onSelect={onSelect} onClose={() => {}} />
  ))
  await screen.findByRole('button', {name: 'Tea 1'})
  const type = async (value: string) => {
    await act(async () => fireEvent.change(screen.getByRole('textbox'), {target: {value}}))
  }

  await type('trip')
  fireEvent.click(await screen.findByRole('button', {name: 'Trips'}))
  expect(onSelect).toHaveBeenCalledWith(others[0])
  expect(screen.queryByRole('button', {name: 'Trip to leave'})).toBeNull()
  await type('train')
  expect(await screen.findByText('No collections found')).toBeTruthy()
})
