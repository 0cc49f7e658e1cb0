import {useMemo} from 'react'
import {useLiveAnswer} from '@/data/client/useLiveAnswer'
import {
  GlobalSearchTypeaheadClustersDocument,
  SearchAutocompleteDocument,
} from '@/data/operations/search'
import {useClusterStore} from '@/data/repositories/clusterStore'
import {mapReadable} from '@/data/repositories/mappers/mapReadable'
import {mapSearchClusterResult, mapSearchUserResult} from '@/data/repositories/mappers/search'
import type {TypeaheadItem} from '@/data/repositories/records/search'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {useDebounce} from '@/ui/lists'

/** Of the people, and of the collections. */
const PAGE_SIZE = 6

/** Terms, then people, then collections that begin like what is being typed. */
export function useSearchTypeahead(text: string, enabled: boolean) {
  const userId = useCurrentUser()?.id ?? null
  const typedTerm = text.trim()
  const {debouncedValue: searchTerm} = useDebounce(typedTerm)

  const variables = {searchTerm, meta: {pageSize: PAGE_SIZE}, userId}
  const settings = {pause: !enabled || !searchTerm, requestPolicy: 'network-only'} as const
  const found = useLiveAnswer(SearchAutocompleteDocument, variables, settings)
  const foundClusters = useLiveAnswer(GlobalSearchTypeaheadClustersDocument, variables, settings)

  const search = found.data?.search
  const clusters = foundClusters.data?.searchClusters
  const deletedIds = useClusterStore(({deletedClusterIds}) => deletedClusterIds)
  const items = useMemo(
    (): TypeaheadItem[] => [
      ...mapReadable(search?.autocompleteSuggestions?.items, ({searchTerm: term}) => ({
        kind: 'term' as const,
        id: `term-${term}`,
        searchTerm: term,
      })),
      ...mapReadable(search?.users?.items, user => ({
        kind: 'user' as const,
        ...mapSearchUserResult(user),
      })),
      ...mapReadable(clusters?.items, cluster => ({
        kind: 'cluster' as const,
        ...mapSearchClusterResult(cluster),
      })).filter(({id}) => !deletedIds.includes(id)),
    ],
    [search, clusters, deletedIds],
  )
  return {items, loading: found.fetching || foundClusters.fetching || typedTerm !== searchTerm}
}
