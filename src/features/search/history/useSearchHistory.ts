import {useMemo, useState} from 'react'
import {persistently} from '@/data/client/lists/persistently'
import {gql} from '@/data/client/requests'
import {useLiveAnswer} from '@/data/client/useLiveAnswer'
import {
  ForgetAllGlobalSearchHistoryDocument,
  ForgetGlobalSearchHistorySearchTermDocument,
  ForgetGlobalSearchHistoryVisitedUserDocument,
  RememberGlobalSearchHistorySearchTermDocument,
  RememberGlobalSearchHistoryVisitedUserDocument,
  SearchForgetGlobalSearchHistoryVisitedClusterDocument,
  SearchGlobalSearchHistoryDocument,
  SearchRememberGlobalSearchHistoryVisitedClusterDocument,
} from '@/data/operations/searchHistory'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {useLastPresent} from '@/platform/useLastPresent'
import {type HistoryItem, toHistoryItems} from './historyItems'

/** What the user has searched for and found, newest first. */
export function useSearchHistory(enabled: boolean) {
  const ownerId = useCurrentUser()?.id ?? ''
  const {data, fetching} = useLiveAnswer(
    SearchGlobalSearchHistoryDocument,
    {ownerId},
    {pause: !enabled || !ownerId},
  )
  /** Each knows which items are being forgotten. */
  const [forgettings, setForgettings] = useState<readonly ((item: HistoryItem) => boolean)[]>([])

  // A failed refresh brings no data, and what is on show stays.
  const entries = useLastPresent(data?.globalSearchHistory ?? null)?.entries
  const items = useMemo(
    () => toHistoryItems(entries).filter(item => !forgettings.some(takes => takes(item))),
    [entries, forgettings],
  )
  const searchTerms = useMemo(
    () => items.flatMap(item => (item.type === 'search' ? item.searchTerm : [])),
    [items],
  )

  /** The answer reaches the items above through the cache. */
  const readAgain = () =>
    settled(persistently(() => gql(SearchGlobalSearchHistoryDocument, {ownerId})))

  /** Gone at once, and back if the service keeps them. */
  async function forget(takes: (item: HistoryItem) => boolean, request: () => Promise<unknown>) {
    if (!ownerId) return
    setForgettings(others => [...others, takes])
    await settled(request())
    await readAgain()
    setForgettings(others => others.filter(other => other !== takes))
  }

  return {
    items,
    searchTerms,
    isLoadingInitial: fetching && !entries,

    async rememberSearchTerm(searchTerm: string) {
      if (!ownerId) return
      await settled(gql(RememberGlobalSearchHistorySearchTermDocument, {ownerId, searchTerm}))
      await readAgain()
    },

    async rememberVisitedCluster(clusterId: string) {
      if (!ownerId) return
      const visit = {ownerId, clusterId}
      await settled(gql(SearchRememberGlobalSearchHistoryVisitedClusterDocument, visit))
    },

    async rememberVisitedUser(userId: string) {
      if (!ownerId) return
      await settled(gql(RememberGlobalSearchHistoryVisitedUserDocument, {ownerId, userId}))
    },

    forgetSearchTerm: (searchTerm: string) =>
      forget(
        item => item.type === 'search' && item.searchTerm === searchTerm,
        () => gql(ForgetGlobalSearchHistorySearchTermDocument, {ownerId, searchTerm}),
      ),

    forgetVisitedCluster: (clusterId: string) =>
      forget(
        item => item.type === 'cluster' && item.clusterId === clusterId,
        () => gql(SearchForgetGlobalSearchHistoryVisitedClusterDocument, {ownerId, clusterId}),
      ),

    forgetVisitedUser: (userId: string) =>
      forget(
        item => item.type === 'user' && item.userId === userId,
        () => gql(ForgetGlobalSearchHistoryVisitedUserDocument, {ownerId, userId}),
      ),

    clearHistory: () =>
      forget(
        () => true,
        () => gql(ForgetAllGlobalSearchHistoryDocument, {ownerId}),
      ),
  }
}

/** That a change of the history failed is not worth a word: the next answer tells what it holds. */
function settled(request: Promise<unknown>): Promise<unknown> {
  return request.catch(() => {})
}
