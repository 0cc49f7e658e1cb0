import {act, renderHook} from '@testing-library/react'
import launchSymbol from '../../../assets/brand/launch-symbol.json'
import {checkpointFrame, framesToMs} from './symbolTimeline'
import {useSymbolPlayback} from './useSymbolPlayback'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const playback = () => renderHook(() => useSymbolPlayback(launchSymbol, true)).result
const wait = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds))
const firstSegmentMs = framesToMs(checkpointFrame(launchSymbol), launchSymbol)

it('lets the splash leave a moment after the symbol has come to its checkpoint', async () => {
  const symbol = playback()
  act(() => symbol.current.viewProps.onFinished())

  await wait(99)
  expect(symbol.current.mayLeave).toBe(false)
  await wait(1)
  expect(symbol.current.mayLeave).toBe(true)
})

it('holds nobody up when the symbol never loads, or fails', async () => {
  const stalled = playback()
  await wait(firstSegmentMs + 499)
  expect(stalled.current.mayLeave).toBe(false)
  await wait(1)
  expect(stalled.current.mayLeave).toBe(true)

  const failed = playback()
  act(() => failed.current.viewProps.onFailed())
  expect(failed.current.mayLeave).toBe(true)
})
