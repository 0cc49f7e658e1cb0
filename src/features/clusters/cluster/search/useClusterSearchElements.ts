import {useMemo} from 'react'
import {createListMerger} from '@/data/client/lists/listMergers'
import {useCursorPaginatedQuery} from '@/data/client/lists/useCursorPaginatedQuery'
import {CLUSTER_ELEMENT_PAGE_SIZE} from '@/data/client/pageSizes'
import type {ResultOf} from '@/data/operations/document'
import {SearchClusterElementsDocument} from '@/data/operations/search'
import {toElementTile} from '@/data/repositories/mappers/elementTiles'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'

const mergeData = createListMerger<ResultOf<typeof SearchClusterElementsDocument>>(
  'searchElements',
  'results',
)

/** What a collection holds of something. Without a term, nothing is asked. */
export function useClusterSearchElements(clusterId: string, searchTerm: string) {
  const viewerId = useCurrentUser()?.id ?? ''
  const {items, ...list} = useCursorPaginatedQuery(
    SearchClusterElementsDocument,
    {
      variables: {clusterId, viewerId, searchTerm},
      pause: !clusterId || !viewerId || !searchTerm,
      requestPolicy: 'network-only',
    },
    {
      pageSize: CLUSTER_ELEMENT_PAGE_SIZE,
      getItems: ({searchElements}) => searchElements?.results.filter(({element}) => element) ?? [],
      getNextCursor: ({searchElements}) => searchElements?.meta.nextPageCursor,
      mergeData,
      keepPreviousNonEmptyData: true,
    },
  )
  const elements = useMemo(() => items.map(({element}) => toElementTile(element)), [items])
  return {...list, elements}
}
