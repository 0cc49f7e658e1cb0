import {act, fireEvent, screen} from '@testing-library/react'
import type {EditableProfile} from '@/data/repositories/records/account'
import {repositories} from '@/data/repositories/repositories'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import {i18n} from '@/platform/localisation'
import {renderScreen} from '@/ui/testing/renderScreen'
import {EditProfileScreen} from './EditProfileScreen'

const {account} = repositories
const socialLinks = {qq: '1', dovi: ''} as EditableProfile['socialLinks']
const profile = {username: 'ada', fullName: 'Ada', bio: 'Hello', websiteUrl: '', socialLinks}

beforeEach(() => i18n.changeLanguage('en'))
afterEach(() => jest.restoreAllMocks())

async function press(name: string) {
  const button = await screen.findByRole('button', {name})
  await act(async () => fireEvent.click(button))
}

it('saves nothing over a profile that could not be read, and says why a name is refused', async () => {
  jest
    .spyOn(account, 'getEditableProfile')
    .mockRejectedValueOnce(new Error('busy'))
    .mockResolvedValue(profile)
  const saveProfile = jest.spyOn(account, 'saveProfile').mockResolvedValue({
    success: false,
    reason: 'username_update_failed',
    errorMessage: 'Already taken',
  })
  renderScreen('EditProfile', EditProfileScreen)

  await press('Retry')
  const username = await screen.findByRole('textbox', {name: 'Username'})
  expect(screen.queryByRole('button', {name: 'Save'})).toBeNull()

  fireEvent.change(username, {target: {value: ' ben '}})
  await press('Save')
  expect(saveProfile).toHaveBeenCalledWith({...profile, username: 'ben'})
  expect(await screen.findByText('Already taken')).toBeTruthy()

  fireEvent.change(username, {target: {value: 'bea'}})
  expect(screen.queryByText('Already taken')).toBeNull()
})

it('lets the whole app know of a new name', async () => {
  const me = aUser('ada')
  act(() => useSessionStore.getState().signIn(me))
  const getMe = async () => ({...me})
  jest.replaceProperty(repositories, 'feed', {...repositories.feed, getMe})
  jest.spyOn(account, 'getEditableProfile').mockResolvedValue(profile)
  jest.spyOn(account, 'saveProfile').mockImplementation(async ({fullName}) => {
    me.fullName = fullName
    return {success: true}
  })
  renderScreen('EditProfile', EditProfileScreen)

  const name = await screen.findByRole('textbox', {name: 'Full name'})
  fireEvent.change(name, {target: {value: 'Bea'}})
  await press('Save')
  expect(useSessionStore.getState().user?.fullName).toBe('Bea')
})
