import {act, renderHook} from '@testing-library/react'
import {useLatestAnswer} from './useLatestAnswer'

it('believes only the answer to the last question, and keeps it when the next one fails', async () => {
  const week = Promise.withResolvers<string>()
  const month = Promise.withResolvers<string>()
  const quarter = Promise.withResolvers<string>()
  const answers: Record<number, Promise<string>> = {
    7: week.promise,
    30: month.promise,
    90: quarter.promise,
  }
  const {result, rerender} = renderHook(
    ({days}) => useLatestAnswer(days, async asked => answers[asked]!),
    {initialProps: {days: 7}},
  )
  expect(result.current).toMatchObject({answer: null, loading: true})

  rerender({days: 30})
  await act(async () => month.resolve('of a month'))
  await act(async () => week.resolve('of a week'))
  expect(result.current).toMatchObject({answer: 'of a month', loading: false})

  rerender({days: 90})
  await act(async () => quarter.reject(new Error('offline')))
  expect(result.current).toMatchObject({answer: 'of a month', error: true, loading: false})
})
