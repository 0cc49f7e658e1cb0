import {useMemo} from 'react'
import {type UseQueryArgs, useQuery} from 'urql'
import type {ResultOf} from '@/data/operations/document'
import {CategoriesDocument} from '@/data/operations/explore'
import {mapReadable} from '@/data/repositories/mappers/mapReadable'

const variables = {meta: {pageSize: 50}}

/** What fills the channels that the service doesn't fill itself. A key is a category's id. */
export function useExploreCategories({
  requestPolicy = 'cache-and-network',
  pause = false,
}: Pick<UseQueryArgs, 'requestPolicy' | 'pause'> = {}) {
  const [{data, fetching, error}] = useQuery<ResultOf<typeof CategoriesDocument>>({
    query: CategoriesDocument.node,
    variables,
    requestPolicy,
    pause,
  })
  const items = data?.categories?.items
  const categories = useMemo(() => mapReadable(items, ({id, name}) => ({key: id, name})), [items])
  return {categories, loading: fetching, error}
}
