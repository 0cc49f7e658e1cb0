import {usePagedField} from '@/data/client/lists/usePagedField'
import {CategoryElementsDocument} from '@/data/operations/explore'
import {ChannelElementsDocument} from '@/data/operations/feeds'
import {useElementList} from '@/data/repositories/useElementList'

const DEFAULT_PAGE_SIZE = 20

type PageOptions = {enabled?: boolean; pageSize?: number}

export function useExploreCategoryElements({
  categoryId = '',
  enabled = true,
  pageSize = DEFAULT_PAGE_SIZE,
}: PageOptions & {categoryId?: string}) {
  const args = {variables: {categoryId}, pause: !enabled || !categoryId}
  const list = useElementList(
    usePagedField(CategoryElementsDocument, 'categoryElements', args, {pageSize}),
  )
  return {...list, loadMore: list.fetchMore}
}

export function useChannelElements({
  channel = '',
  enabled = true,
  pageSize = DEFAULT_PAGE_SIZE,
}: PageOptions & {channel?: string}) {
  const args = {variables: {channel}, pause: !enabled || !channel}
  const list = useElementList(
    usePagedField(ChannelElementsDocument, 'channelElements', args, {pageSize}),
  )
  return {...list, loadMore: list.fetchMore}
}
