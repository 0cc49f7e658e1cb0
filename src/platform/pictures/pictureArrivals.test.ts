import {act, renderHook} from '@testing-library/react'
import {bringOnceOnline, bringPicture, useIsArriving} from './pictureArrivals'

it('has a view wait until the picture is there, or will not come', async () => {
  const prefetch = Promise.withResolvers<void>()
  const result = bringPicture('fern', () => prefetch.promise).catch(() => 'failed')
  const view = renderHook(() => useIsArriving('fern'))
  expect(view.result.current).toBe(true)

  await act(async () => {
    prefetch.reject(new Error('offline'))
    expect(await result).toBe('failed')
  })
  expect(view.result.current).toBe(false)
})

it('brings nothing that a view is loading already', async () => {
  const fetchPicture = jest.fn(async () => {})
  const view = renderHook(() => useIsArriving('ivy'))
  await bringPicture('ivy', fetchPicture)
  expect(fetchPicture).not.toHaveBeenCalled()

  view.unmount()
  await bringPicture('ivy', fetchPicture)
  expect(fetchPicture).toHaveBeenCalledTimes(1)
})

it('can be called off until a view waits', async () => {
  const signals: AbortSignal[] = []
  const fetchSlowly = (signal: AbortSignal) => {
    signals.push(signal)
    return new Promise<void>(() => {})
  }
  const prefetching = new AbortController()
  void bringPicture('moss', fetchSlowly, prefetching.signal)
  void bringPicture('sage', fetchSlowly, prefetching.signal)
  renderHook(() => useIsArriving('sage'))
  prefetching.abort()

  expect(signals.map(({aborted}) => aborted)).toEqual([true, false])
})

it('has the views of a failed picture wait for the network, unless there is one', async () => {
  const online = jest.spyOn(navigator, 'onLine', 'get')
  const view = renderHook(() => useIsArriving('fir'))
  await act(() => bringOnceOnline('fir'))
  expect(view.result.current).toBe(false)

  online.mockReturnValue(false)
  await act(async () => void bringOnceOnline('fir'))
  expect(view.result.current).toBe(true)

  online.mockReturnValue(true)
  await act(async () => void window.dispatchEvent(new Event('online')))
  expect(view.result.current).toBe(false)
})
