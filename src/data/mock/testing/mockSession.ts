import {setMockBackend} from '@/data/client/mockBackend'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {mockBackend} from '../mockBackend'
import {ME} from '../people'

/** Signs the mock user in, with the clock in the test's hands. */
export function startMockSession() {
  jest.useFakeTimers()
  setMockBackend(mockBackend)
  useSessionStore.getState().signIn({...ME, hasVerifiedProfile: false})
}

/** Lets the mock's latencies pass at once. */
export async function soon<Answer>(answer: Promise<Answer>): Promise<Answer> {
  const settled = answer.catch(() => {})
  await jest.runAllTimersAsync()
  await settled
  return answer
}
