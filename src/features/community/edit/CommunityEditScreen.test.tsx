import {act, fireEvent, screen} from '@testing-library/react'
import {ApiError} from '@/data/client/apiError'
import {repositories} from '@/data/repositories/repositories'
import {aCommunity} from '@/data/repositories/testing/aCommunity'
import {i18n} from '@/platform/localisation'
import type {ScreenProps} from '@/platform/pages/navigation'
import {renderScreen} from '@/ui/testing/renderScreen'
import {CommunityEditScreen} from './CommunityEditScreen'

const {communities} = repositories

beforeEach(() => i18n.changeLanguage('en'))
afterEach(() => jest.restoreAllMocks())

async function press(name: string) {
  const button = await screen.findByRole('button', {name})
  await act(async () => fireEvent.click(button))
}
const field = (name: string) => screen.findByRole('textbox', {name})

it('saves nothing over a community that could not be read', async () => {
  const film = aCommunity('film', {name: 'Film', rules: 'Be kind'})
  jest
    .spyOn(communities, 'getCommunity')
    .mockRejectedValueOnce(new Error('busy'))
    .mockResolvedValue(film)
  const update = jest.spyOn(communities, 'update').mockRejectedValue(new Error('busy'))
  renderScreen('CommunityEdit', CommunityEditScreen, {communityId: 'film'})

  expect(await screen.findByRole('button', {name: 'Retry'})).toBeTruthy()
  expect(screen.queryByRole('button', {name: 'Save'})).toBeNull()
  await press('Retry')
  await field('Name')
  await press('Save')
  expect(update).toHaveBeenCalledWith('film', {name: 'Film', description: null, rules: 'Be kind'})
})

it('says why a community cannot be founded, and keeps what was typed', async () => {
  const reason = {message: 'No', extensions: {detail: 'NAME_TAKEN'}}
  const refusal = new ApiError('No', 'graphql', 200, [reason])
  jest.spyOn(communities, 'create').mockRejectedValueOnce(refusal)
  renderScreen('CommunityEdit', CommunityEditScreen)

  fireEvent.change(await field('Name'), {target: {value: ' Film '}})
  await press('Create')
  expect(await screen.findByText('That name is already taken')).toBeTruthy()
  expect(await field('Name')).toHaveProperty('value', ' Film ')
})

it('stays for what is typed while the rest is being saved', async () => {
  const film = aCommunity('film', {name: 'Film'})
  const {promise, resolve} = Promise.withResolvers<typeof film>()
  jest.spyOn(communities, 'getCommunity').mockResolvedValue(film)
  const update = jest.spyOn(communities, 'update').mockReturnValue(promise)
  const goBack = jest.fn()
  const leaving = {canGoBack: () => true, goBack}
  renderScreen(
    'CommunityEdit',
    ({navigation, route}: ScreenProps<'CommunityEdit'>) => (
      <CommunityEditScreen route={route} navigation={Object.assign({}, navigation, leaving)} />
    ),
    {communityId: 'film'},
  )

  fireEvent.change(await field('Name'), {target: {value: 'Films'}})
  await press('Save')
  fireEvent.change(await field('Name'), {target: {value: 'Old films'}})
  await act(async () => resolve(film))
  expect(goBack).not.toHaveBeenCalled()

  await press('Save')
  expect(update).toHaveBeenLastCalledWith('film', expect.objectContaining({name: 'Old films'}))
  expect(goBack).toHaveBeenCalledTimes(1)
})

it('takes no words any more while the community is being founded', async () => {
  jest.spyOn(communities, 'create').mockReturnValue(new Promise(() => {}))
  renderScreen('CommunityEdit', CommunityEditScreen)
  const name = await field('Name')
  fireEvent.change(name, {target: {value: 'Film'}})
  act(() => name.focus())
  await press('Create')
  expect(document.activeElement).not.toBe(name)
  expect(screen.queryByRole('textbox')).toBeNull()
})
