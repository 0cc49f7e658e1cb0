import {act, screen} from '@testing-library/react'
import {repositories} from '@/data/repositories/repositories'
import {i18n} from '@/platform/localisation'
import type {ScreenProps} from '@/platform/pages/navigation'
import {aScreen} from '@/platform/testing/aScreen'
import {setOnline} from '@/platform/testing/setOnline'
import {renderScreen} from '@/ui/testing/renderScreen'
import {ContentFilteringScreen} from './ContentFilteringScreen'

it('asks minors to confirm their age, and whoever may be one until the network is back', async () => {
  await i18n.changeLanguage('en')
  const account = {email: '', countryCode: null, phoneNumber: null}
  const ask = jest
    .spyOn(repositories.account, 'getAccountDetails')
    .mockResolvedValue({...account, birthday: `${new Date().getFullYear()}-01-01`})
  const {Screen, leaveAndReturn} = aScreen()
  renderScreen('ContentFiltering', (page: ScreenProps<'ContentFiltering'>) => (
    <Screen>
      <ContentFilteringScreen {...page} />
    </Screen>
  ))
  expect(await screen.findByText('Confirm age')).toBeTruthy()

  ask.mockResolvedValue({...account, birthday: '1980-01-01'})
  await leaveAndReturn()
  expect(screen.queryByText('Confirm age')).toBeNull()
  ask.mockRejectedValueOnce(new Error('offline'))
  await leaveAndReturn()
  expect(screen.getByText('Confirm age')).toBeTruthy()
  await act(async () => setOnline(false))
  await act(async () => setOnline(true))
  expect(screen.queryByText('Confirm age')).toBeNull()
})
