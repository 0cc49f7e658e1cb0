import {repositories} from '@/data/repositories/repositories'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import {signOut} from './signOut'

const isSignedIn = () => useSessionStore.getState().user !== null

function leave(farewell: Promise<void>) {
  jest.spyOn(repositories.auth, 'logout').mockReturnValue(farewell)
  useSessionStore.getState().signIn(aUser('ada'))
  void signOut()
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

it.each([
  ['has heard', () => Promise.resolve()],
  ['refuses', () => Promise.reject(new Error('500'))],
])('ends the session as soon as the service %s', async (_what, farewell) => {
  leave(farewell())
  await jest.advanceTimersByTimeAsync(0)
  expect(isSignedIn()).toBe(false)
})

it('waits three seconds for a service that says nothing', async () => {
  leave(new Promise(() => {}))
  await jest.advanceTimersByTimeAsync(2999)
  expect(isSignedIn()).toBe(true)
  await jest.advanceTimersByTimeAsync(1)
  expect(isSignedIn()).toBe(false)
})
