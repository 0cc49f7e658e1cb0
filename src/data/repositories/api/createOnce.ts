import {toApiError} from '@/data/client/apiError'
import type {Maybe} from '../mappers/maybe'
import {onSignOut} from '../session/onSignOut'

/** What was asked for without an answer, so that nobody knows whether it was made. */
const unanswered = new Set<string>()
onSignOut(() => unanswered.clear())

type Creation<Made> = {
  create: () => Promise<Made>
  /** Looks for it among the newest things. */
  find: () => Promise<Maybe<Made>>
}

/**
 * For what the service makes anew each time it is asked. Whoever tries again after a lost answer gets
 * what is there already. Equal requests have equal names.
 */
export async function createOnce<Made>(
  name: readonly unknown[],
  {create, find}: Creation<Made>,
): Promise<Made> {
  const key = JSON.stringify(name)
  if (unanswered.has(key)) {
    const made = await find()
    unanswered.delete(key)
    if (made) return made
  }
  try {
    return await create()
  } catch (error) {
    if (isUnanswered(error)) unanswered.add(key)
    throw error
  }
}

/** The service may have done what it was asked for. */
export function isUnanswered(error: unknown): boolean {
  return ['network', 'timeout', 'http'].includes(toApiError(error).kind)
}
