import {renderHook} from '@testing-library/react'
import {useSecondTap} from './useSecondTap'

it('tells a second tap from one that comes later, or elsewhere', () => {
  jest.useFakeTimers()
  const isSecondTap = renderHook(useSecondTap).result.current
  const tapAfter = (ms: number, pageX: number) => {
    jest.advanceTimersByTime(ms)
    return isSecondTap({pageX, pageY: 60})
  }
  expect(tapAfter(0, 300)).toBe(false)
  expect(tapAfter(200, 305)).toBe(true)
  expect(tapAfter(250, 300)).toBe(false)
  expect(tapAfter(100, 200)).toBe(false)
})
