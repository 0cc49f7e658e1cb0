import {useMemo} from 'react'
import {createListMerger} from '@/data/client/lists/listMergers'
import {useCursorPaginatedQuery} from '@/data/client/lists/useCursorPaginatedQuery'
import {CLUSTER_ELEMENT_PAGE_SIZE} from '@/data/client/pageSizes'
import {GetClusterElementsUserDocument} from '@/data/operations/clusters'
import type {ResultOf} from '@/data/operations/document'
import {toElementTile} from '@/data/repositories/mappers/elementTiles'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'

const mergeData = createListMerger<ResultOf<typeof GetClusterElementsUserDocument>>('elements')

/** What a collection holds, in its own order. */
export function useClusterElements(clusterId: string) {
  const viewerId = useCurrentUser()?.id ?? ''
  const list = useCursorPaginatedQuery(
    GetClusterElementsUserDocument,
    {variables: {clusterId, viewerId}, pause: !clusterId || !viewerId, refetchOnFocus: true},
    {
      pageSize: CLUSTER_ELEMENT_PAGE_SIZE,
      getItems: ({elements}) => elements?.items.filter(({element}) => element) ?? [],
      getNextCursor: ({elements}) => elements?.meta.nextPageCursor,
      mergeData,
    },
  )
  const {items} = list
  const elements = useMemo(() => items.map(({element}) => toElementTile(element)), [items])
  return useMemo(() => ({...list, elements}), [list, elements])
}
