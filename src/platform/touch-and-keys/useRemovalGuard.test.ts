import {renderHook} from '@testing-library/react'
import {useRemovalGuard} from './useRemovalGuard'

it('lets nothing more go for a moment after something has gone', () => {
  jest.useFakeTimers()
  const mayRemove = renderHook(useRemovalGuard).result.current
  expect(mayRemove()).toBe(true)
  jest.advanceTimersByTime(300)
  expect(mayRemove()).toBe(false)
  jest.advanceTimersByTime(150)
  expect(mayRemove()).toBe(true)
})
