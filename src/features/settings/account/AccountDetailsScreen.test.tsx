import {fireEvent, screen, waitFor} from '@testing-library/react'
import {useContentFilterStore} from '@/data/repositories/contentFiltering'
import {repositories} from '@/data/repositories/repositories'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import {i18n} from '@/platform/localisation'
import {renderScreen} from '@/ui/testing/renderScreen'
import {AccountDetailsScreen} from './AccountDetailsScreen'

it('lets a new birthday decide at once whether explicit content is shown', async () => {
  await i18n.changeLanguage('en')
  useSessionStore.getState().signIn(aUser('ada'))
  const {account} = repositories
  let birthday: string | null = null
  jest.spyOn(account, 'getAccountDetails').mockImplementation(async () => ({
    email: 'ada@example.com',
    countryCode: null,
    phoneNumber: null,
    birthday,
  }))
  jest.spyOn(account, 'saveAccountDetails').mockImplementation(async form => {
    birthday = form.birthday
    return {didSave: true}
  })
  jest
    .spyOn(account, 'getContentFiltering')
    .mockResolvedValue({explicit: 'Show', suggestive: 'Blur', aiGenerated: 'Show'})
  const explicit = () => useContentFilterStore.getState().settings.explicit
  expect(explicit()).toBe('Blur')

  renderScreen('AccountDetails', AccountDetailsScreen)
  fireEvent.click(await screen.findByRole('button', {name: /^Date of Birth/}))
  fireEvent.click(await screen.findByRole('button', {name: 'OK'}))
  fireEvent.click(await screen.findByRole('button', {name: 'Save'}))
  await waitFor(() => expect(explicit()).toBe('Show'))
})
