import {act, renderHook} from '@testing-library/react'
import {usePagedFeed} from './usePagedFeed'

it('shows that it tries again after a failure, but not that it looks for news', async () => {
  const fetchPage = jest.fn(async () => ({items: ['lamp'], nextCursor: null}))
  fetchPage.mockRejectedValueOnce(new Error('no network'))
  const {result} = renderHook(() => usePagedFeed(fetchPage))
  const feed = () => [result.current.status, ...result.current.items]
  await act(async () => {})
  expect(feed()).toEqual(['error'])

  act(() => void result.current.retry())
  expect(feed()).toEqual(['loading'])
  await act(async () => {})
  expect(feed()).toEqual(['ready', 'lamp'])

  fetchPage.mockResolvedValueOnce({items: ['vase', 'lamp'], nextCursor: null})
  act(() => void result.current.reloadSilently())
  expect(feed()).toEqual(['ready', 'lamp'])
  await act(async () => {})
  expect(feed()).toEqual(['ready', 'vase', 'lamp'])
})
