import {act, fireEvent, screen} from '@testing-library/react'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import * as phoneContacts from '@/platform/contacts'
import {i18n} from '@/platform/localisation'
import {renderScreen} from '@/ui/testing/renderScreen'
import {ContactsSync} from './ContactsSync'

beforeAll(() => i18n.changeLanguage('en'))
afterEach(() => jest.restoreAllMocks())

const signIn = (id: string) => act(() => useSessionStore.getState().signIn(aUser(id)))

async function press(name: string) {
  const button = await screen.findByRole('button', {name})
  await act(async () => fireEvent.click(button))
}

it('asks each user for consent, and sends the address book once for several presses', async () => {
  let allow = () => {}
  jest.spyOn(phoneContacts, 'requestContactAccess').mockReturnValue(
    new Promise(resolve => {
      allow = () => resolve({status: 'granted', accessLevel: 'all'})
    }),
  )
  const readContacts = jest.spyOn(phoneContacts, 'readAllContacts').mockResolvedValue([])
  signIn('ada')
  renderScreen('HomeRoot', ContactsSync)

  await press('Connect contacts')
  await press('Agree')
  await press('Connect contacts')
  expect(readContacts).not.toHaveBeenCalled()
  await act(async () => allow())
  expect(await screen.findByText('People you may know')).toBeTruthy()
  expect(readContacts).toHaveBeenCalledTimes(1)

  signIn('ben')
  await press('Connect contacts')
  expect(await screen.findByRole('button', {name: 'Agree'})).toBeTruthy()
  expect(readContacts).toHaveBeenCalledTimes(1)
})
