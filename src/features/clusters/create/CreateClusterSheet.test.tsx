import '@/data/repositories/testing/service'
import {act, fireEvent, screen} from '@testing-library/react'
import {repositories} from '@/data/repositories/repositories'
import {i18n} from '@/platform/localisation'
import {renderScreen} from '@/ui/testing/renderScreen'
import {CreateClusterSheet} from './CreateClusterSheet'

it('takes no changes while the collection is made, unless that fails', async () => {
  await i18n.changeLanguage('en')
  const {promise, reject} = Promise.withResolvers<never>()
  jest.spyOn(repositories.cluster, 'createCluster').mockReturnValue(promise)
  renderScreen('MainTabs', () => (
    <CreateClusterSheet visible onClose={() => {}} onCreated={() => {}} />
  ))
  const name = await screen.findByRole('textbox')
  const isLocked = () => [
    name.matches('[readonly]'),
    screen.getByRole('switch').matches(':disabled'),
  ]

  fireEvent.change(name, {target: {value: 'Kiln'}})
  await act(async () => fireEvent.click(screen.getByRole('button', {name: 'Create Collection'})))
  expect(isLocked()).toEqual([true, true])
  await act(async () => reject(new Error('Offline')))
  expect(isLocked()).toEqual([false, false])
})
