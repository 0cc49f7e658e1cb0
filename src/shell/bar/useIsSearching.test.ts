import {act, renderHook} from '@testing-library/react'
import {useTabBarStore} from '@/platform/tab-bar/tabBarStore'
import {useIsSearching} from './useIsSearching'

const {setSearchOpen} = useTabBarStore.getState()

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

it('selects no tab on the way from a search to a page that takes the bar, only once the tabs are back', () => {
  const {result, rerender} = renderHook(useIsSearching, {initialProps: true})
  act(() => setSearchOpen(true))
  expect(result.current).toBe(true)

  act(() => setSearchOpen(false))
  act(() => jest.advanceTimersByTime(300))
  rerender(false)
  act(() => jest.advanceTimersByTime(1000))
  expect(result.current).toBe(true)

  rerender(true)
  act(() => jest.advanceTimersByTime(1000))
  expect(result.current).toBe(false)
})
