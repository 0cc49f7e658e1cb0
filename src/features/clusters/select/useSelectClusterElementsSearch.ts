import {useMemo} from 'react'
import {useCursorPaginatedQuery} from '@/data/client/lists/useCursorPaginatedQuery'
import {useLookFurther} from '@/data/client/lists/useLookFurther'
import {CLUSTER_ELEMENT_PAGE_SIZE} from '@/data/client/pageSizes'
import type {ResultOf} from '@/data/operations/document'
import {SearchGlobalElementsUserDocument} from '@/data/operations/imageSearch'
import {mapSearchElement} from '@/data/repositories/mappers/search'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {useVisibleElements} from '@/ui/feed'

type Answer = ResultOf<typeof SearchGlobalElementsUserDocument>

/** Pictures from all over Tavik. Without a term, nothing is asked. */
export function useSelectClusterElementsSearch(searchTerm: string) {
  const userId = useCurrentUser()?.id
  const {items, ...list} = useCursorPaginatedQuery(
    SearchGlobalElementsUserDocument,
    {
      variables: {
        searchTerm,
        userId,
        origin: 'SEARCH_BOX',
        contentType: 'IMAGE',
        enablePublicElements: true,
      },
      pause: !searchTerm || !userId,
      requestPolicy: 'network-only',
    },
    {
      pageSize: CLUSTER_ELEMENT_PAGE_SIZE,
      getItems: ({search}) => search.elements?.items ?? [],
      getNextCursor: ({search}) => search.elements?.meta.nextPageCursor,
      mergeData: joinPages,
      keepPreviousNonEmptyData: true,
    },
  )
  const elements = useVisibleElements(useMemo(() => items.map(mapSearchElement), [items]))
  useLookFurther(list, elements.length === 0)
  return {...list, elements}
}

function joinPages(loaded: Answer, page: Answer): Answer {
  const {elements} = page.search
  if (!elements) return page
  const items = [...(loaded.search.elements?.items ?? []), ...elements.items]
  return {...page, search: {...page.search, elements: {...elements, items}}}
}
