import {useMemo} from 'react'
import {createListMerger} from '@/data/client/lists/listMergers'
import type {CursorPaginationOptions} from '@/data/client/lists/paginatedQuery'
import {useCursorPaginatedQuery} from '@/data/client/lists/useCursorPaginatedQuery'
import {CLUSTER_ELEMENT_PAGE_SIZE} from '@/data/client/pageSizes'
import type {ResultOf} from '@/data/operations/document'
import {SearchProfileElementTilesDocument} from '@/data/operations/search'
import {toElementTiles} from '@/data/repositories/mappers/elementTiles'
import {
  DEFAULT_PROFILE_SEARCH_FILTERS,
  type ProfileSearchFilters,
} from '@/data/repositories/records/users'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {getProfileSearchContentType, getProfileSearchOrder} from './searchFilters'

type Found = ResultOf<typeof SearchProfileElementTilesDocument>

const PAGES: CursorPaginationOptions<
  Found,
  NonNullable<Found['searchElements']>['results'][number]
> = {
  pageSize: CLUSTER_ELEMENT_PAGE_SIZE,
  getItems: ({searchElements}) => searchElements?.results ?? [],
  getNextCursor: ({searchElements}) => searchElements?.meta.nextPageCursor,
  mergeData: createListMerger('searchElements', 'results'),
  preserveDataOnPause: true,
}

type ProfileSearch = {
  /** Nothing is asked without it, or without a term. */
  userId: string | null | undefined
  searchTerm: string
  filters?: ProfileSearchFilters
}

/** Looks through what a user has made and saved. */
export function useProfileSearchElements({
  userId,
  searchTerm,
  filters = DEFAULT_PROFILE_SEARCH_FILTERS,
}: ProfileSearch) {
  const term = searchTerm.trim()
  const list = useCursorPaginatedQuery(
    SearchProfileElementTilesDocument,
    {
      variables: {
        userId: userId ?? '',
        viewerId: useCurrentUser()?.id ?? '',
        searchTerm: term,
        contentType: getProfileSearchContentType(filters.elementType),
        order: getProfileSearchOrder(filters.sortBy),
      },
      pause: !userId || !term,
      requestPolicy: 'network-only',
    },
    PAGES,
  )
  const {items} = list
  const elements = useMemo(
    // What was found may be gone already.
    () => toElementTiles(items.map(({element}) => element)),
    [items],
  )
  return {...list, elements}
}
