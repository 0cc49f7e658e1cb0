type Fields = Record<string, unknown>

/**
 * Joins a new page to the pages loaded so far: one list, with the count of the first page, which the
 * cache keeps up to date, and everything else from the new page.
 */
export function createListMerger<Data extends object>(field: string, listName = 'items') {
  return (loaded: Data, page: Data): Data => {
    const pageList = fieldsOf(page, field)
    if (!pageList) return page
    const loadedList = fieldsOf(loaded, field)
    const items = [...itemsOf(loadedList, listName), ...itemsOf(pageList, listName)]
    const count = fieldsOf(loadedList, 'meta')?.count
    const meta = count !== undefined && {meta: {...fieldsOf(pageList, 'meta'), count}}
    return {...page, [field]: {...pageList, [listName]: items, ...meta}}
  }
}

/** For lists that may grow again: an empty page ends nothing, though its cursor counts. */
export function createEmptyPagePreservingListMerger<Data extends object>(field: string) {
  const merge = createListMerger<Data>(field)

  return (loaded: Data, page: Data): Data => {
    const pageList = fieldsOf(page, field)
    if (itemsOf(pageList, 'items').length > 0) return merge(loaded, page)

    const loadedList = fieldsOf(loaded, field)
    const meta = fieldsOf(loadedList, 'meta')
    const nextPageCursor = fieldsOf(pageList, 'meta')?.nextPageCursor
    const isNew = Boolean(nextPageCursor) && nextPageCursor !== meta?.nextPageCursor
    return meta && isNew
      ? {...loaded, [field]: {...loadedList, meta: {...meta, nextPageCursor}}}
      : loaded
  }
}

function fieldsOf(data: object | undefined, field: string): Fields | undefined {
  const value: unknown = (data as Fields | undefined)?.[field]
  return typeof value === 'object' && value !== null ? (value as Fields) : undefined
}

function itemsOf(list: Fields | undefined, listName: string): unknown[] {
  const items = list?.[listName]
  return Array.isArray(items) ? items : []
}
