import {act, renderHook} from '@testing-library/react'
import {useRefreshRequest} from './useRefreshRequest'

beforeEach(() => {
  jest.useFakeTimers()
})
afterEach(() => {
  jest.useRealTimers()
})

function pull(onRefresh: () => unknown) {
  const {result, rerender} = renderHook(
    ({isRefreshing}) => useRefreshRequest(isRefreshing, onRefresh),
    {initialProps: {isRefreshing: false}},
  )
  result.current.isRefreshPendingSv.set(true)
  void result.current.requestRefresh()
  return {isPending: () => result.current.isRefreshPendingSv.get(), report: rerender}
}

it.each([
  {outcome: 'says nothing', onRefresh: () => {}},
  {outcome: 'fails', onRefresh: () => Promise.reject(new Error('offline'))},
])('ends soon after a refresh that $outcome', async ({onRefresh}) => {
  const {isPending} = pull(onRefresh)

  await act(() => jest.advanceTimersByTimeAsync(159))
  expect(isPending()).toBe(true)
  await act(() => jest.advanceTimersByTimeAsync(1))
  expect(isPending()).toBe(false)
})

it('waits for a slow refresh, until the caller shows that it refreshes', async () => {
  const {isPending, report} = pull(() => new Promise(() => {}))

  await act(() => jest.advanceTimersByTimeAsync(10_000))
  expect(isPending()).toBe(true)
  report({isRefreshing: true})
  expect(isPending()).toBe(false)
})
