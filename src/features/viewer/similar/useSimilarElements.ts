import {useMemo} from 'react'
import {createListMerger} from '@/data/client/lists/listMergers'
import {useCursorPaginatedQuery} from '@/data/client/lists/useCursorPaginatedQuery'
import {useLookFurther} from '@/data/client/lists/useLookFurther'
import {SIMILAR_PAGE_SIZE} from '@/data/client/pageSizes'
import type {ResultOf} from '@/data/operations/document'
import {SimilarElementsDocument} from '@/data/operations/elements'
import {toElementTile} from '@/data/repositories/mappers/elementTiles'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {useVisibleElements} from '@/ui/feed'

const mergeData = createListMerger<ResultOf<typeof SimilarElementsDocument>>('similarElementsV2')

export function useSimilarElements(elementId: string, {enabled}: {enabled: boolean}) {
  const viewerId = useCurrentUser()?.id
  const list = useCursorPaginatedQuery(
    SimilarElementsDocument,
    {variables: {elementIds: [elementId], viewerId}, pause: !enabled || !elementId},
    {
      pageSize: SIMILAR_PAGE_SIZE,
      getItems: ({similarElementsV2}) => similarElementsV2?.items ?? [],
      getNextCursor: ({similarElementsV2}) => similarElementsV2?.meta.nextPageCursor,
      mergeData,
    },
  )
  const tiles = useMemo(() => list.items.map(toElementTile), [list.items])
  const elements = useVisibleElements(tiles)
  useLookFurther(list, elements.length === 0)
  return {...list, elements}
}
