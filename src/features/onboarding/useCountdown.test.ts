import {act, renderHook} from '@testing-library/react'
import {useCountdown} from './useCountdown'

beforeEach(() => {
  jest.useFakeTimers()
})
afterEach(() => {
  jest.useRealTimers()
})

it('counts the seconds that the app was away', () => {
  const {result} = renderHook(() => useCountdown(60))
  act(() => jest.advanceTimersByTime(1_000))
  expect(result.current[0]).toBe(59)

  jest.setSystemTime(Date.now() + 40_000)
  act(() => jest.advanceTimersByTime(1_000))
  expect(result.current[0]).toBe(18)
})
