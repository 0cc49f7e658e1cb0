import {act, renderHook} from '@testing-library/react'
import {bringAgain, bringPicture, useIsArriving} from './pictureArrivals'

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

it('has the views of a failed picture try again with the next network', async () => {
  const online = jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
  const view = renderHook(() => useIsArriving('fir'))
  await act(async () => void bringAgain('fir'))
  expect(view.result.current).toBe(true)

  online.mockReturnValue(true)
  await act(async () => void window.dispatchEvent(new Event('online')))
  expect(view.result.current).toBe(false)
})

it('has them try again a few times while there is one, then no more until they are back', async () => {
  jest.useFakeTimers()
  const countTries = async () => {
    const view = renderHook(() => useIsArriving('yew'))
    let tries = 1
    for (; tries < 10; tries++) {
      // Two views of the picture fail.
      await act(async () => void Promise.all([bringAgain('yew'), bringAgain('yew')]))
      if (!view.result.current) break
      await act(() => jest.advanceTimersByTimeAsync(20_000))
      expect(view.result.current).toBe(false)
    }
    view.unmount()
    return tries
  }
  expect([await countTries(), await countTries()]).toEqual([4, 4])

  const view = renderHook(() => useIsArriving('yew'))
  await act(async () => void bringAgain('yew'))
  view.unmount()
  expect(renderHook(() => useIsArriving('yew')).result.current).toBe(false)
  jest.useRealTimers()
})
