import {act, renderHook} from '@testing-library/react'
import type {UpdateState} from '@/platform/updates'
import {useEmbeddedLaunchUpdate} from './useEmbeddedLaunchUpdate'

const atStart: UpdateState = {
  starting: true,
  checking: true,
  downloading: false,
  available: false,
  pending: false,
  checkFailed: false,
  downloadFailed: false,
  lastCheck: undefined,
}
let mockState = atStart
const mockReload = jest.fn(async () => {})

jest.mock('@/platform/updates', () => ({
  isEmbeddedLaunch: true,
  useUpdateState: () => mockState,
  reloadIntoUpdate: () => mockReload(),
}))

function launch() {
  mockState = atStart
  const {result, rerender} = renderHook(useEmbeddedLaunchUpdate)
  return {
    isSettled: () => result.current,
    hear(change: Partial<UpdateState>) {
      mockState = {...mockState, ...change}
      rerender()
    },
    wait: (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds)),
  }
}

beforeEach(() => {
  jest.useFakeTimers()
  mockReload.mockClear()
})
afterEach(() => jest.useRealTimers())

it.each<[string, Partial<UpdateState>, boolean]>([
  ['nothing was found', {checking: false, lastCheck: new Date()}, true],
  ['the check failed', {checking: false, checkFailed: true}, true],
  [
    'the app was rolled back to this code',
    {checking: false, available: true, starting: false},
    true,
  ],
  ['an update is on its way', {checking: false, lastCheck: new Date(), downloading: true}, false],
])('when %s, the start may go on: %3$s', (_title, change, isSettled) => {
  const start = launch()
  expect(start.isSettled()).toBe(false)

  start.hear(change)
  expect(start.isSettled()).toBe(isSettled)
})

it('starts anew, once, with an update that is ready in time', async () => {
  const start = launch()
  await start.wait(19_999)
  expect(start.isSettled()).toBe(false)

  start.hear({checking: false, pending: true})
  start.hear({lastCheck: new Date()})
  expect(mockReload).toHaveBeenCalledTimes(1)
})

it('waits no longer than 20 seconds, and leaves a later update for the next start', async () => {
  const start = launch()
  await start.wait(20_000)
  expect(start.isSettled()).toBe(true)

  start.hear({checking: false, pending: true})
  expect(mockReload).not.toHaveBeenCalled()
})
