import {act, renderHook} from '@testing-library/react'
import {AppState} from 'react-native'
import {navigationRef} from '@/platform/pages/navigation'
import {useForYouReturnRefresh} from './useForYouReturnRefresh'

let tellAppState: (state: 'active' | 'background') => void

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    tellAppState = listener
    return {remove() {}}
  })
})
afterEach(() => {
  jest.restoreAllMocks()
  jest.useRealTimers()
})

function showTab(name: string) {
  const tabs = {index: 0, routes: [{name}]}
  const stack = {index: 0, routes: [{name: 'MainTabs', state: tabs}]}
  const root = {index: 0, routes: [{name: 'Main', state: stack}]}
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue(root as never)
}

function openPage({isBlank = false} = {}) {
  const onReload = jest.fn()
  const {rerender} = renderHook(
    page => useForYouReturnRefresh({...page, isBlank: () => isBlank, onReload}),
    {initialProps: {isActive: true, isActivePage: true}},
  )
  return {onReload, rerender}
}
const pass = (seconds: number) => jest.advanceTimersByTime(seconds * 1000)

it.each([
  ['another tab', 'Chat', 599, 0],
  ['another tab', 'Chat', 600, 1],
  ['a page above the feed', 'Home', 9000, 0],
])(
  'after a visit to %s (%s) for %i s, the feed reloads %i times',
  (_place, tab, seconds, times) => {
    const {onReload, rerender} = openPage()
    showTab(tab)
    rerender({isActive: false, isActivePage: true})
    pass(seconds)
    rerender({isActive: true, isActivePage: true})
    expect(onReload).toHaveBeenCalledTimes(times)
  },
)

it('reloads after a long while in another app', () => {
  const {onReload} = openPage()
  const leaveFor = (seconds: number) =>
    act(() => {
      tellAppState('background')
      pass(seconds)
      tellAppState('active')
    })
  leaveFor(599)
  expect(onReload).not.toHaveBeenCalled()
  leaveFor(600)
  expect(onReload).toHaveBeenCalledTimes(1)
})

it('does not count the time that the user spent on other channels', () => {
  const {onReload, rerender} = openPage()
  rerender({isActive: false, isActivePage: false})
  pass(3600)
  rerender({isActive: true, isActivePage: true})
  expect(onReload).not.toHaveBeenCalled()
})

it('reloads at once when there is nothing to come back to', () => {
  const {onReload, rerender} = openPage({isBlank: true})
  onReload.mockClear()
  showTab('Home')
  rerender({isActive: false, isActivePage: true})
  rerender({isActive: true, isActivePage: true})
  expect(onReload).toHaveBeenCalledTimes(1)
})
