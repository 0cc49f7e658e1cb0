import {useMemo} from 'react'
import {createListMerger} from '@/data/client/lists/listMergers'
import type {PaginatedQueryResult} from '@/data/client/lists/paginatedQuery'
import {useCursorPaginatedQuery} from '@/data/client/lists/useCursorPaginatedQuery'
import type {ResultOf} from '@/data/operations/document'
import {CategoryElementsDocument} from '@/data/operations/explore'
import {ChannelElementsDocument} from '@/data/operations/feeds'
import type {ElementTileAnswer} from '@/data/repositories/mappers/elements'
import {toElementTiles} from '@/data/repositories/mappers/elementTiles'

const DEFAULT_PAGE_SIZE = 20

type PageOptions = {enabled?: boolean; pageSize?: number}

const mergeCategory =
  createListMerger<ResultOf<typeof CategoryElementsDocument>>('categoryElements')
const mergeChannel = createListMerger<ResultOf<typeof ChannelElementsDocument>>('channelElements')

export function useExploreCategoryElements({
  categoryId = '',
  enabled = true,
  pageSize = DEFAULT_PAGE_SIZE,
}: PageOptions & {categoryId?: string}) {
  const list = useCursorPaginatedQuery(
    CategoryElementsDocument,
    {variables: {categoryId}, pause: !enabled || !categoryId},
    {
      pageSize,
      getItems: ({categoryElements}) => categoryElements?.items ?? [],
      getNextCursor: ({categoryElements}) => categoryElements?.meta.nextPageCursor,
      mergeData: mergeCategory,
    },
  )
  return useElementList(list)
}

export function useChannelElements({
  channel = '',
  enabled = true,
  pageSize = DEFAULT_PAGE_SIZE,
}: PageOptions & {channel?: string}) {
  const list = useCursorPaginatedQuery(
    ChannelElementsDocument,
    {variables: {channel}, pause: !enabled || !channel},
    {
      pageSize,
      getItems: ({channelElements}) => channelElements?.items ?? [],
      getNextCursor: ({channelElements}) => channelElements?.meta.nextPageCursor,
      mergeData: mergeChannel,
    },
  )
  return useElementList(list)
}

function useElementList<Data>(list: PaginatedQueryResult<Data, ElementTileAnswer>) {
  const {items} = list
  const elements = useMemo(() => toElementTiles(items), [items])

  return {...list, elements, loadMore: list.fetchMore}
}
