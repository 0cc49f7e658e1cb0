import {act, renderHook} from '@testing-library/react'
import {bringPicture, useIsArriving} from './pictureArrivals'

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
