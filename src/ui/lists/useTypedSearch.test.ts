import {act, renderHook} from '@testing-library/react'
import {setOnline} from '@/platform/testing/setOnline'
import {useTypedSearch} from './useTypedSearch'

it('keeps what it found until it has found something else, also where the network was away', async () => {
  jest.useFakeTimers()
  const find = jest.fn(async (term: string) => [`${term}!`])
  const {result, rerender} = renderHook(text => useTypedSearch(text, find), {initialProps: ''})
  const rest = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
  await rest(0)
  expect(result.current).toMatchObject({found: ['!'], isSearching: false})

  for (const text of ['l', 'la', 'lamp ']) {
    rerender(text)
    await rest(200)
  }
  expect(result.current).toMatchObject({found: ['!'], isSearching: true})
  find.mockRejectedValueOnce(new Error('offline'))
  await rest(100)
  expect(result.current).toMatchObject({found: null, hasFailed: true, isSearching: false})

  await act(async () => setOnline(false))
  await act(async () => setOnline(true))
  expect(result.current).toMatchObject({found: ['lamp!'], hasFailed: false})
  expect(find.mock.calls).toEqual([[''], ['lamp'], ['lamp']])
})
