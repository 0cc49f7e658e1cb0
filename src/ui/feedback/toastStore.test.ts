import {useToastStore} from './toastStore'

const {showError, showSuccess, showToast, hideToast} = useToastStore.getState()
const shown = () => {
  const {toast, isVisible} = useToastStore.getState()
  return isVisible ? toast?.text : undefined
}

beforeEach(() => {
  jest.useFakeTimers()
})
afterEach(() => {
  hideToast()
  jest.runAllTimers()
  jest.useRealTimers()
})

it('gives a toast that replaces another its full time', () => {
  showError({text: 'first'})
  jest.advanceTimersByTime(500)
  showError({text: 'second'})
  jest.advanceTimersByTime(1599)
  expect(shown()).toBe('second')

  jest.advanceTimersByTime(1)
  expect(shown()).toBeUndefined()
})

it('keeps a new toast although the one before was about to be dropped', () => {
  showSuccess({text: 'old'})
  hideToast()
  jest.advanceTimersByTime(100)
  showSuccess({text: 'new'})

  jest.advanceTimersByTime(100)
  expect(shown()).toBe('new')
})

it('keeps a loading toast until it is told to go', () => {
  showToast({text: 'syncing', variant: 'loading'})
  jest.advanceTimersByTime(60_000)
  expect(shown()).toBe('syncing')

  hideToast()
  jest.advanceTimersByTime(140)
  expect(useToastStore.getState().toast).toBeNull()
})
