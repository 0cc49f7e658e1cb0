import {useMemo, useState} from 'react'
import {useQuery} from 'urql'
import {gql} from '@/data/client/requests'
import type {ResultOf} from '@/data/operations/document'
import {
  ForgetGlobalSearchHistorySearchTermDocument,
  RememberGlobalSearchHistorySearchTermDocument,
  SearchGlobalSearchHistoryDocument,
} from '@/data/operations/searchHistory'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {useRunOnReconnect} from '@/platform/useRunOnReconnect'

type Forgetting = {searchTerm: string}

/** What the user has searched for, newest first. That a change of it failed is not worth a word. */
export function useSearchHistory(enabled: boolean) {
  const ownerId = useCurrentUser()?.id ?? ''
  const variables = useMemo(() => ({ownerId}), [ownerId])
  const [{data, error}, askAgain] = useQuery<ResultOf<typeof SearchGlobalSearchHistoryDocument>>({
    query: SearchGlobalSearchHistoryDocument.node,
    variables,
    requestPolicy: 'cache-and-network',
    pause: !enabled || !ownerId,
  })
  useRunOnReconnect(() => askAgain({requestPolicy: 'network-only'}), error !== undefined)
  const [forgettings, setForgettings] = useState<readonly Forgetting[]>([])

  const entries = data?.globalSearchHistory?.entries
  const searchTerms = useMemo(() => {
    const forgotten = forgettings.map(({searchTerm}) => searchTerm)
    const terms = (entries ?? []).flatMap(({searchTerm}) => searchTerm || [])
    return terms.filter(term => !forgotten.includes(term))
  }, [entries, forgettings])

  /** The answer reaches the list above through the cache. */
  async function changeAndReadAgain(change: Promise<unknown>) {
    try {
      await change
    } catch {
      // The history then tells what the service still has.
    }
    try {
      await gql(SearchGlobalSearchHistoryDocument, {ownerId})
    } catch {
      // What is shown stays.
    }
  }

  return {
    searchTerms,

    async rememberSearchTerm(searchTerm: string) {
      if (!ownerId) return
      const variables = {ownerId, searchTerm}
      await changeAndReadAgain(gql(RememberGlobalSearchHistorySearchTermDocument, variables))
    },

    /** Gone at once, and back if the service keeps it. */
    async forgetSearchTerm(searchTerm: string) {
      if (!ownerId) return
      const forgetting = {searchTerm}
      setForgettings(others => [...others, forgetting])
      const variables = {ownerId, searchTerm}
      await changeAndReadAgain(gql(ForgetGlobalSearchHistorySearchTermDocument, variables))
      setForgettings(others => others.filter(other => other !== forgetting))
    },
  }
}
