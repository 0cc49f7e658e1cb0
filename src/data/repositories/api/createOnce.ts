import {toApiError} from '@/data/client/apiError'
import {isRecord} from '@/platform/isRecord'
import {getStorage, readJson, writeJson} from '@/platform/storage'
import type {Maybe} from '../mappers/maybe'
import {currentUserId} from '../session/sessionStore'

const storage = getStorage('unanswered-creations')

type Creation<Made> = {
  create: () => Promise<Made>
  /** Looks for it among the newest things. */
  find: (askedAt: number) => Promise<Maybe<Made>>
}

/**
 * For what the service makes anew each time it is asked. Whoever tries again after a lost answer gets
 * what is there already, also if the phone has ended the app since. Equal requests have equal names.
 */
export async function createOnce<Made>(
  name: readonly unknown[],
  {create, find}: Creation<Made>,
): Promise<Made> {
  const request = requestOf(JSON.stringify(name))
  if (typeof request.askedAt === 'number') {
    const made = await find(request.askedAt)
    request.forget()
    if (made) return made
  }

  request.remember()
  try {
    const made = await create()
    request.forget()
    return made
  } catch (error) {
    if (toApiError(error).kind === 'graphql') request.forget()
    throw error
  }
}

/** Remembered while nobody knows whether the service has done it. */
function requestOf(name: string) {
  const userId = String(currentUserId())
  const readAll = () => {
    const stored = readJson(storage, userId)
    return isRecord(stored) ? stored : {}
  }
  const write = (askedAt?: number) => writeJson(storage, userId, {...readAll(), [name]: askedAt})

  return {
    askedAt: readAll()[name],
    remember: () => write(Date.now()),
    forget: () => write(),
  }
}
