import {useEffect, useState} from 'react'
import {useRunOnReconnect} from '@/platform/connection/useRunOnReconnect'
import type {UserConnection} from './records/users'
import {repositories} from './repositories'

const TYPING_PAUSE_MS = 300

export type Person = Pick<UserConnection, 'id' | 'name' | 'username' | 'avatar'>

type Answer = {term: string; people: readonly Person[]; hasFailed: boolean}

/** Whom the user follows, or everybody who is found. The people before stay until others come. */
export function usePeople(query: string) {
  const term = query.trim()
  const [answer, setAnswer] = useState<Answer | null>(null)
  const [attempt, setAttempt] = useState(0)

  useEffect(() => {
    let isWanted = true
    const find = () =>
      findPeople(term).then(
        people => isWanted && setAnswer({term, people, hasFailed: false}),
        () => isWanted && setAnswer({term, people: [], hasFailed: true}),
      )
    // An emptied field has nothing to wait for.
    const timer = setTimeout(find, term ? TYPING_PAUSE_MS : 0)
    return () => {
      isWanted = false
      clearTimeout(timer)
    }
  }, [term, attempt])

  const hasFailed = answer?.hasFailed === true
  function retry() {
    setAnswer(null)
    setAttempt(attempt + 1)
  }
  useRunOnReconnect(retry, hasFailed)

  return {people: answer?.people ?? [], isLoading: answer?.term !== term, hasFailed, retry}
}

async function findPeople(term: string): Promise<readonly Person[]> {
  if (!term) return repositories.profile.getFollowing()
  const {items} = await repositories.search.searchUsers(term, null)
  return items.map(({avatar = null, ...person}) => ({...person, avatar}))
}
