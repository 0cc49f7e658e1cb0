import {act, fireEvent, render, screen} from '@testing-library/react'
import type {ReactNode} from 'react'
import {KeyboardProvider} from 'react-native-keyboard-controller'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import '@/platform/localisation'
import {type AlertButton, appAlert} from './alertStore'
import {AppAlertHost} from './AppAlertHost'
import {AppToast} from './AppToast'
import {useToastStore} from './toastStore'

const cancel: AlertButton = {text: 'Cancel', style: 'cancel'}
const remove: AlertButton = {text: 'Delete', style: 'destructive'}
const retry: AlertButton = {text: 'Retry'}

const Providers = ({children}: {children: ReactNode}) => (
  <SafeAreaProvider>
    <KeyboardProvider>{children}</KeyboardProvider>
  </SafeAreaProvider>
)

const answers = () =>
  screen
    .getAllByRole('button')
    .map(button => button.textContent)
    .filter(Boolean)

it.each([
  {buttons: undefined, shown: 1},
  {buttons: [remove, cancel], shown: ['Cancel', 'Delete']},
  {buttons: [cancel, retry, remove], shown: ['Retry', 'Delete', 'Cancel']},
])('offers $shown', ({buttons, shown}) => {
  render(<AppAlertHost />, {wrapper: Providers})
  act(() => appAlert('Delete it?', undefined, buttons))

  expect(buttons ? answers() : answers().length).toEqual(shown)
})

it('goes on with the alert that an answer raises', () => {
  render(<AppAlertHost />, {wrapper: Providers})
  act(() =>
    appAlert('Delete it?', undefined, [{...remove, onPress: () => appAlert('Really?')}, cancel]),
  )
  fireEvent.click(screen.getByText('Delete'))

  expect(screen.getByRole('heading').textContent).toBe('Really?')
})

it('takes a tap beside the alert, also a double one, for its cancel button', () => {
  const onCancel = jest.fn()
  render(<AppAlertHost />, {wrapper: Providers})
  act(() => appAlert('Delete it?', undefined, [{...cancel, onPress: onCancel}, remove]))
  const backdrop = screen.getAllByRole('button')[0] as HTMLElement
  fireEvent.click(backdrop)
  fireEvent.click(backdrop)

  expect(onCancel).toHaveBeenCalledTimes(1)
})

it('has toasts above it', () => {
  render([<AppToast key="toast" />, <AppAlertHost key="alert" />], {wrapper: Providers})
  act(() => useToastStore.getState().showInfo({text: 'Saved'}))
  expect(screen.getByRole('alert').closest('[aria-modal]')).toBeNull()

  act(() => appAlert('Delete it?'))
  expect(screen.getByRole('alert').closest('[aria-modal]')).not.toBeNull()
})
