import '@/data/repositories/testing/service'
import {ApiError} from '../apiError'
import {persistently} from './persistently'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

it.each([
  ['has the page once the service is back', 3, 'page'],
  ['gives up in the end', 4, 'busy'],
])('%s', async (_, failures, outcome) => {
  let count = 0
  const answer = persistently(async () => {
    if (count++ < failures) throw new Error('busy')
    return 'page'
  }).catch((error: Error) => error.message)

  await jest.runAllTimersAsync()
  expect(await answer).toBe(outcome)
})

it('asks nothing in the name of the next user', async () => {
  const ask = jest.fn().mockRejectedValue(new ApiError('The session has ended', 'unauthenticated'))
  const answer = persistently(ask).catch((error: Error) => error.message)

  await jest.runAllTimersAsync()
  expect(await answer).toBe('The session has ended')
  expect(ask).toHaveBeenCalledTimes(1)
})
