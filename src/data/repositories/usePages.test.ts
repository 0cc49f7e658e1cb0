import {act, renderHook} from '@testing-library/react'
import {AppError} from '@/data/client/appError'
import {setOnline} from '@/platform/testing/setOnline'
import type {CursorPage} from './records/pages'
import {usePages} from './usePages'

const keyOf = (item: string) => item

it('reads on without repeating anything, and drops a page that comes after the list began anew', async () => {
  const late = Promise.withResolvers<CursorPage<string>>()
  const readPage = jest
    .fn<Promise<CursorPage<string>>, [string | null]>()
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValueOnce({items: ['ada', 'ben'], nextCursor: 'second'})
    .mockResolvedValueOnce({items: ['ben', 'cleo'], nextCursor: 'third'})
    .mockReturnValueOnce(late.promise)
    .mockResolvedValueOnce({items: ['new', 'ada'], nextCursor: 'second'})
  const {result} = renderHook(() => usePages(readPage, keyOf))
  await act(async () => {})
  expect(result.current.status).toBe('failed')
  await act(async () => setOnline(false))
  await act(async () => setOnline(true))

  await act(async () => {
    result.current.loadMore()
    result.current.loadMore()
  })
  expect(result.current).toMatchObject({status: 'ready', items: ['ada', 'ben', 'cleo']})

  await act(async () => result.current.loadMore())
  expect(result.current.isLoadingMore).toBe(true)
  await act(() => result.current.refresh())
  await act(async () => late.resolve({items: ['dan'], nextCursor: null}))
  expect(result.current).toMatchObject({items: ['new', 'ada'], isLoadingMore: false})
  expect(readPage.mock.calls.flat()).toEqual([null, null, 'second', 'third', null])
})

it('keeps the very list when a later page fails, as another one would ask for it without end', async () => {
  const readPage = jest
    .fn<Promise<CursorPage<string>>, [string | null]>()
    .mockResolvedValueOnce({items: ['ada'], nextCursor: 'second'})
    .mockRejectedValueOnce(new AppError('auth', 'expired'))
  const {result} = renderHook(() => usePages(readPage, keyOf))
  await act(async () => {})
  const {items} = result.current
  await act(async () => result.current.loadMore())
  expect(result.current).toMatchObject({nextCursor: 'second', isLoadingMore: false})
  expect(result.current.items).toBe(items)
})

it('ends where the service names the same page again', async () => {
  const readPage = async () => ({items: ['ada'], nextCursor: 'second'})
  const {result} = renderHook(() => usePages(readPage, keyOf))
  await act(async () => {})
  await act(async () => result.current.loadMore())
  expect(result.current).toMatchObject({items: ['ada'], nextCursor: null})
})
