import {useMemo} from 'react'
import {useLiveAnswer} from '@/data/client/useLiveAnswer'
import {SearchGlobalElementsUserDocument} from '@/data/operations/imageSearch'
import {mapSearchElement} from '@/data/repositories/mappers/search'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {useVisibleElements} from '@/ui/feed'

export const SUGGESTION_COUNT = 4

/** A few pictures that go by the collection's name; none without one. */
export function useSuggestedElements(clusterName: string) {
  const userId = useCurrentUser()?.id
  const searchTerm = clusterName.trim()
  const {data, fetching} = useLiveAnswer(
    SearchGlobalElementsUserDocument,
    {
      searchTerm,
      userId,
      contentType: 'IMAGE',
      enablePublicElements: true,
      origin: 'SEARCH_BOX',
      meta: {pageSize: SUGGESTION_COUNT},
    },
    {requestPolicy: 'cache-first', pause: !searchTerm || !userId},
  )
  const found = useMemo(() => data?.search.elements?.items.map(mapSearchElement) ?? [], [data])
  const suggestions = useVisibleElements(found).slice(0, SUGGESTION_COUNT)
  return {suggestions, isLoading: fetching && suggestions.length === 0}
}
