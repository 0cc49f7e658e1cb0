import '@shopify/flash-list/jestSetup'
import {act, fireEvent, screen, waitFor} from '@testing-library/react'
import {repositories} from '@/data/repositories/repositories'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import {i18n} from '@/platform/localisation'
import {renderScreen} from '@/ui/testing/renderScreen'
import {BlockedAccountsScreen} from './BlockedAccountsScreen'

it('unblocks one account at two quick taps, and leads keys on to the next', async () => {
  await i18n.changeLanguage('en')
  act(() => useSessionStore.getState().signIn(aUser('ada')))
  for (const id of ['u-ines', 'u-olive', 'u-tomas']) await repositories.profile.setBlocked(id, true)
  renderScreen('BlockedAccounts', BlockedAccountsScreen)

  const buttons = await screen.findAllByRole('button', {name: /^Unblock/})
  expect(buttons).toHaveLength(3)
  act(() => buttons[1]!.focus())
  // On a busy machine, they would not be quick.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now())
  fireEvent.click(buttons[1]!)
  fireEvent.click(buttons[2]!)
  clock.mockRestore()
  await waitFor(() => expect(buttons[1]!.isConnected).toBe(false))
  await waitFor(() => expect(document.activeElement).toBe(buttons[2]))
})
