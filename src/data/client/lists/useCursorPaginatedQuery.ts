import type {AnyVariables, Client} from '@urql/core'
import {useLayoutEffect, useState, useSyncExternalStore} from 'react'
import {useClient} from 'urql'
import type {TypedDocument} from '@/data/operations/document'
import {useRunOnReturn} from '@/platform/pages/useRunOnReturn'
import {PagedList} from './PagedList'
import type {
  CursorPaginationOptions,
  PaginatedQueryArgs,
  PaginatedQueryResult,
} from './paginatedQuery'

type HeldList<Data, Item> = {
  list: PagedList<Data, Item>
  client: Client
  document: object
  variables: string
}

/** The list behind a screen: it loads page after page and follows changes made elsewhere. */
export function useCursorPaginatedQuery<Data, Variables extends AnyVariables, Item>(
  document: TypedDocument<Data, Variables>,
  args: PaginatedQueryArgs<Variables>,
  options: CursorPaginationOptions<Data, Item>,
): PaginatedQueryResult<Data, Item> {
  const {pause = false, refetchOnFocus = false, requestPolicy, context} = args
  const client = useClient()
  const variables = JSON.stringify(args.variables)

  function createList(previous?: HeldList<Data, Item>): HeldList<Data, Item> {
    const list = new PagedList({client, document, variables, context}, options, {
      policy: requestPolicy ?? 'cache-and-network',
      isPaused: pause,
      placeholder: previous?.client === client && !pause ? previous.list.getResult() : undefined,
    })
    return {list, client, document, variables}
  }

  const [held, setHeld] = useState(() => createList())
  const {list} = held
  const isOutdated =
    held.client !== client || held.document !== document || held.variables !== variables
  if (isOutdated && !(pause && options.preserveDataOnPause)) setHeld(createList(held))

  useLayoutEffect(() => list.setOptions(options))
  useLayoutEffect(() => {
    if (!pause) return list.connect()
    list.pause()
  }, [list, pause])
  useRunOnReturn(list.revalidate, refetchOnFocus && !pause)

  return useSyncExternalStore(list.subscribe, list.getResult, list.getResult)
}
