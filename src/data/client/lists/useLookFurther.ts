import {useEffect, useEffectEvent} from 'react'
import type {PaginatedQueryResult} from './paginatedQuery'

const MOST_PAGES = 10

type Pages = Pick<
  PaginatedQueryResult<unknown, unknown>,
  'fetching' | 'error' | 'hasNextPage' | 'pageCount' | 'fetchMore'
>

/**
 * Nobody comes to the end of a list in which all so far is hidden, so this asks for more until
 * something shows. Tells whether there is still hope.
 */
export function useLookFurther(
  {fetching, error, hasNextPage, pageCount, fetchMore}: Pages,
  isEmpty: boolean,
): boolean {
  const isLooking = isEmpty && hasNextPage && !error && pageCount < MOST_PAGES
  const ask = useEffectEvent(fetchMore)
  useEffect(() => {
    if (isLooking && !fetching) ask()
  }, [isLooking, fetching, pageCount])
  return isLooking
}
