import {renderHook} from '@testing-library/react'
import type {GestureResponderEvent} from 'react-native'
import {makeMutable} from 'react-native-reanimated'
import {useTapNavigation} from './useTapNavigation'

it('leads on by taps at the edge, but not by the second tap on the tile that opened it', () => {
  jest.useFakeTimers()
  const offset = makeMutable(0)
  const {result} = renderHook(() =>
    useTapNavigation({offset, start: 0, pageWidth: 400, pageCount: 3}),
  )
  function tap(pageX: number) {
    const touch = {pageX, pageY: 300, touches: [], changedTouches: []}
    const event = {nativeEvent: touch} as unknown as GestureResponderEvent
    const {touchListeners} = result.current
    touchListeners.onTouchStart(event)
    touchListeners.onStartShouldSetResponder()
    touchListeners.onTouchEnd(event)
  }
  jest.advanceTimersByTime(200)
  tap(390)
  expect(offset.get()).toBe(0)

  jest.advanceTimersByTime(200)
  tap(390)
  expect(offset.get()).toBe(400)
})
