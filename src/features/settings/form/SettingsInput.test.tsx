import {fireEvent, render, screen} from '@testing-library/react'
import {i18n} from '@/platform/localisation'
import {SettingsInput} from './SettingsInput'

beforeAll(() => i18n.changeLanguage('en'))

const field = () => screen.getByLabelText<HTMLInputElement>('Password', {selector: 'input'})

it('shows and masks a password on demand', () => {
  render(<SettingsInput label="Password" value="a long secret" secureTextEntry />)
  expect(field().type).toBe('password')

  fireEvent.click(screen.getByRole('button', {name: 'Show password'}))
  expect(field().type).toBe('text')

  fireEvent.click(screen.getByRole('button', {name: 'Hide password'}))
  expect(field().type).toBe('password')
})

it('tells what is wrong once nobody is typing there', () => {
  render(<SettingsInput label="Password" errorKey="errors.passwordTooShort" />)
  fireEvent.focus(field())
  expect(screen.queryByRole('alert')).toBeNull()

  fireEvent.blur(field())
  expect(screen.getByRole('alert').textContent).toBe('Password must be at least 8 characters')
})

it('is a button and nothing to type into when it can be pressed', () => {
  const open = jest.fn()
  render(<SettingsInput label="Password" placeholder="*****" secureTextEntry onPress={open} />)

  fireEvent.click(screen.getByRole('button', {name: 'Password, *****'}))
  expect(open).toHaveBeenCalledTimes(1)
  expect(field().readOnly).toBe(true)
  expect(screen.queryByRole('button', {name: 'Show password'})).toBeNull()
})
