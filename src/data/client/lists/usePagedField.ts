import type {AnyVariables} from '@urql/core'
import type {TypedDocument} from '@/data/operations/document'
import type {Page} from '@/data/operations/paging'
import {createListMerger} from './listMergers'
import type {
  CursorPaginationOptions,
  PaginatedQueryArgs,
  PaginatedQueryResult,
} from './paginatedQuery'
import {useCursorPaginatedQuery} from './useCursorPaginatedQuery'

type Answer<Field extends string, Item> = {
  [Name in Field]?: Page<Item, 'nextPageCursor' | 'count'> | null
}

type Options<Item> = Pick<
  CursorPaginationOptions<unknown, Item>,
  'pageSize' | 'getItemKey' | 'preserveDataOnPause'
>

export type PagedField<Item> = Omit<PaginatedQueryResult<unknown, Item>, 'data'> & {
  /** Of all there are, and not only of the loaded ones; null until the service has told. */
  totalCount: number | null
}

/** The usual list: one field of the answer holds a page, and the way to the next. */
export function usePagedField<Field extends string, Item, Variables extends AnyVariables>(
  document: TypedDocument<Answer<Field, Item>, Variables>,
  field: Field,
  args: PaginatedQueryArgs<Variables>,
  options: Options<Item>,
): PagedField<Item> {
  const {data, ...list} = useCursorPaginatedQuery<Answer<Field, Item>, Variables, Item>(
    document,
    args,
    {
      ...options,
      getItems: answer => answer[field]?.items ?? [],
      getNextCursor: answer => answer[field]?.meta.nextPageCursor,
      mergeData: createListMerger(field),
    },
  )
  const count = data?.[field]?.meta.count
  // Some services count the items of a page alone.
  const totalCount = typeof count === 'number' ? Math.max(count, list.items.length) : null
  return {...list, totalCount}
}
