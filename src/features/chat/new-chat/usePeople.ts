import {useEffect, useState} from 'react'
import type {ImageSource} from '@/data/repositories/records/images'
import {repositories} from '@/data/repositories/repositories'
import {useDebounce} from '@/ui/lists'

export type ChatPickerPerson = {
  id: string
  name: string
  username: string
  avatar?: ImageSource | null
}

type Answer = {term: string; people: readonly ChatPickerPerson[]; hasFailed: boolean}

/** Whom the user follows, or everybody who is found. The people before stay until others come. */
export function usePeople(query: string) {
  const typedTerm = query.trim()
  const {debouncedValue} = useDebounce(typedTerm)
  // An emptied field has nothing to wait for.
  const term = typedTerm ? debouncedValue : ''
  const [answer, setAnswer] = useState<Answer | null>(null)
  const [attempt, setAttempt] = useState(0)

  useEffect(() => {
    let isWanted = true
    findPeople(term).then(
      people => isWanted && setAnswer({term, people, hasFailed: false}),
      () => isWanted && setAnswer({term, people: [], hasFailed: true}),
    )
    return () => {
      isWanted = false
    }
  }, [term, attempt])

  return {
    people: answer?.people ?? [],
    isLoading: answer?.term !== typedTerm,
    hasFailed: answer?.hasFailed === true,
    retry() {
      setAnswer(null)
      setAttempt(attempt + 1)
    },
  }
}

async function findPeople(term: string): Promise<readonly ChatPickerPerson[]> {
  if (!term) return repositories.profile.getFollowing(undefined, '')
  const {items} = await repositories.search.searchUsers(term, null)
  return items
}
