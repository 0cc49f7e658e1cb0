import {keepEqual} from './keepEqual'
import type {Page} from './pages'
import type {CursorPaginationOptions} from './paginatedQuery'

/** What a list shows of its pages. */
export type ListContent<Data, Item> = {
  data: Data | null
  items: readonly Item[]
  nextCursor: string | undefined
}

export const NO_CONTENT = {data: null, items: [], nextCursor: undefined}

export function joinPages<Data, Item>(
  pages: readonly Page<Data>[],
  options: CursorPaginationOptions<Data, Item>,
  shownItems: readonly Item[],
): ListContent<Data, Item> {
  const lastPage = pages.at(-1)
  if (!lastPage) return NO_CONTENT

  const merged = merge(pages, options.mergeData)
  const data = options.keepPreviousNonEmptyData ? lastNonEmpty(merged, pages, options) : merged
  const getKey = options.getItemKey ?? keyOf
  const items = withoutDuplicates(readItems(data, options) ?? [], getKey)

  // A service that names a page again has come to the end of what it knows.
  const cursorOfLastPage = readNextCursor(lastPage.data, options)
  const isRepeated =
    cursorOfLastPage !== undefined && pages.some(({cursor}) => cursor === cursorOfLastPage)
  return {
    data,
    items: keepEqual(items, shownItems, getKey),
    nextCursor: isRepeated ? undefined : readNextCursor(merged, options),
  }
}

/** Two by two: with page after page, a list of thousands would be copied hundreds of times. */
function merge<Data>(
  pages: readonly Page<Data>[],
  mergeData: (earlier: Data, later: Data) => Data,
) {
  let stretches = pages.map(({data}) => data)
  while (stretches.length > 1) {
    stretches = stretches.flatMap((earlier, index) => {
      if (index % 2 === 1) return []
      const isLast = index === stretches.length - 1
      return [isLast ? earlier : mergeData(earlier, stretches[index + 1]!)]
    })
  }
  return stretches[0]!
}

/** Nothing if the answer has a hole where the list should be. */
export function readItems<Data, Item>(
  data: Data,
  {getItems}: Pick<CursorPaginationOptions<Data, Item>, 'getItems'>,
): readonly Item[] | undefined {
  try {
    return getItems(data) ?? undefined
  } catch {
    return undefined
  }
}

function readNextCursor<Data, Item>(
  data: Data,
  {getNextCursor}: CursorPaginationOptions<Data, Item>,
): string | undefined {
  try {
    return getNextCursor(data) || undefined
  } catch {
    return undefined
  }
}

function lastNonEmpty<Data, Item>(
  merged: Data,
  pages: readonly Page<Data>[],
  options: CursorPaginationOptions<Data, Item>,
): Data {
  const hasItems = (data: Data) => Boolean(readItems(data, options)?.length)
  if (hasItems(merged)) return merged
  return pages.filter(({data}) => hasItems(data)).at(-1)?.data ?? merged
}

/**
 * Lists move while they are read, so that one thing can come on two pages. What cannot even be told
 * from others is left out.
 */
export function withoutDuplicates<Item>(
  items: readonly Item[],
  getKey: (item: Item) => string | undefined,
): readonly Item[] {
  const seen = new Set<string>()
  return items.filter(item => {
    try {
      const key = getKey(item)
      if (key === undefined) return true
      if (seen.has(key)) return false
      seen.add(key)
      return true
    } catch {
      return false
    }
  })
}

function keyOf(item: unknown): string | undefined {
  if (typeof item !== 'object' || item === null) return undefined
  const {
    __typename: type,
    id,
    element,
  } = item as {__typename?: string; id?: string; element?: unknown}
  return id === undefined ? keyOf(element) : `${type}:${id}`
}
