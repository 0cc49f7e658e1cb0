import {useEffect, useState} from 'react'
import type {UserConnection} from '@/data/repositories/records/users'
import {repositories} from '@/data/repositories/repositories'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'

const TYPING_PAUSE_MS = 300

export type UserChoice = Pick<UserConnection, 'id' | 'name' | 'username' | 'avatar'>

type Answer = {query: string; users: readonly UserChoice[]; hasFailed: boolean}

/** The people found or, without a query, those whom the user follows. */
export function useUserChoices(query: string) {
  const userId = useCurrentUser()?.id
  const [answer, setAnswer] = useState<Answer | null>(null)
  const [attempt, setAttempt] = useState(0)

  useEffect(() => {
    let isWanted = true
    const load = async () => {
      const found = await findUsers(query, userId).catch(() => null)
      if (!isWanted) return
      const users = found?.filter(({id}) => id !== userId) ?? []
      setAnswer({query, users, hasFailed: found === null})
    }
    const timer = setTimeout(load, query ? TYPING_PAUSE_MS : 0)
    return () => {
      isWanted = false
      clearTimeout(timer)
    }
  }, [query, userId, attempt])

  return {
    users: answer?.users ?? [],
    /** Until the answer is there, the last one stands. */
    isLoading: answer?.query !== query,
    hasFailed: answer?.hasFailed ?? false,
    retry() {
      setAnswer(null)
      setAttempt(attempt + 1)
    },
  }
}

async function findUsers(query: string, userId?: string): Promise<readonly UserChoice[]> {
  if (!query) return repositories.profile.getFollowing(userId)
  const {items} = await repositories.search.searchUsers(query, null)
  return items.map(({avatar = null, ...user}) => ({...user, avatar}))
}
