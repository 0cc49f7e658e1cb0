import {act, fireEvent, screen} from '@testing-library/react'
import type {ComponentType} from 'react'
import {repositories} from '@/data/repositories/repositories'
import {i18n} from '@/platform/localisation'
import type {ScreenProps} from '@/platform/pages/navigation'
import {renderScreen} from '@/ui/testing/renderScreen'
import {AccountDetailsScreen} from '../account/AccountDetailsScreen'
import {UpdatePasswordScreen} from '../account/UpdatePasswordScreen'
import {EditProfileScreen} from '../profile/EditProfileScreen'

type Form = ComponentType<ScreenProps<never>>

it.each([
  ['EditProfile', EditProfileScreen as Form, 'saveProfile', ['Full name']],
  ['AccountDetails', AccountDetailsScreen as Form, 'saveAccountDetails', ['Email']],
  [
    'UpdatePassword',
    UpdatePasswordScreen as Form,
    'updatePassword',
    ['Current password', 'Confirm new password', 'New password'],
  ],
] as const)('%s stays for what is typed while the rest is being saved', async (...row) => {
  const [page, Screen, operation, labels] = row
  await i18n.changeLanguage('en')
  const {promise, resolve} = Promise.withResolvers<never>()
  const saved = {success: true, didSave: true} as never
  const save = jest.spyOn(repositories.account, operation).mockResolvedValue(saved)
  save.mockReturnValueOnce(promise)
  const goBack = jest.fn()
  const leaving = {canGoBack: () => true, goBack}
  renderScreen(page, ({navigation, ...props}: ScreenProps<never>) => (
    <Screen {...props} navigation={Object.assign({}, navigation, leaving)} />
  ))
  const type = async (text: string) => {
    for (const label of labels) {
      fireEvent.change(await screen.findByLabelText(label, {selector: 'input'}), {
        target: {value: text},
      })
    }
  }
  const pressSave = () =>
    act(async () => fireEvent.click(screen.getByRole('button', {name: 'Save'})))

  await type('ada@example.com')
  await pressSave()
  await type('bea@example.com')
  await act(async () => resolve(saved))
  expect(goBack).not.toHaveBeenCalled()

  await pressSave()
  expect(goBack).toHaveBeenCalledTimes(1)
  expect(Object.values(save.mock.lastCall?.[0] ?? {})).toContain('bea@example.com')
})
