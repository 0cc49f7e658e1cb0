import {useMemo} from 'react'
import {useLiveAnswer} from '@/data/client/useLiveAnswer'
import {CategoriesDocument} from '@/data/operations/explore'
import {mapReadable} from '@/data/repositories/mappers/mapReadable'

const variables = {meta: {pageSize: 50}}

/** What fills the channels that the service doesn't fill itself. A key is a category's id. */
export function useExploreCategories(settings?: Parameters<typeof useLiveAnswer>[2]) {
  const {data, fetching, error} = useLiveAnswer(CategoriesDocument, variables, settings)
  const items = data?.categories?.items
  const categories = useMemo(() => mapReadable(items, ({id, name}) => ({key: id, name})), [items])
  return {categories, loading: fetching, error}
}
