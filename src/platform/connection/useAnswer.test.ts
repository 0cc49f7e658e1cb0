import {act, renderHook} from '@testing-library/react'
import {useAnswer} from './useAnswer'

it('believes only the answer to the last question, and asks anew when told to', async () => {
  const week = Promise.withResolvers<string[]>()
  const month = Promise.withResolvers<string[]>()
  const askWeek = () => week.promise
  const askMonth = jest.fn(() => month.promise)
  const {result, rerender} = renderHook(useAnswer<string[]>, {initialProps: askWeek})

  rerender(askMonth)
  await act(async () => month.resolve(['of a month']))
  await act(async () => week.resolve(['of a week']))
  expect(result.current).toMatchObject({answer: ['of a month'], hasFailed: false})

  askMonth.mockRejectedValueOnce(new Error('offline'))
  await act(() => result.current.retry())
  expect(result.current).toMatchObject({answer: null, hasFailed: true})

  askMonth.mockReturnValueOnce(new Promise(() => {}))
  await act(async () => void result.current.renew())
  expect(result.current.hasFailed).toBe(true)
})
