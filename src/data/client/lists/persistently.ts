import {toAppError} from '../appError'
import {withinSession} from '../requests'

/** Whoever waits at the end of a list cannot scroll there again. */
export const MORE_TRIES_AFTER_MS = [2_000, 4_000, 8_000]

/** Asks again by itself, before it counts as failed. */
export async function persistently<Page>(ask: () => Promise<Page>): Promise<Page> {
  for (const delay of MORE_TRIES_AFTER_MS) {
    try {
      return await ask()
    } catch (error) {
      // The next try would go out in the name of the next user.
      if (toAppError(error).kind === 'auth') throw error
      await withinSession(new Promise(resolve => setTimeout(resolve, delay)))
    }
  }
  return ask()
}
