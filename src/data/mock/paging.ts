import {isRecord} from '@/platform/isRecord'

export type Variables = Record<string, unknown>

/** A missing text variable counts as the empty text. */
export function textOf(value: unknown): string {
  return typeof value === 'string' || typeof value === 'number' ? String(value) : ''
}

export function recordOf(value: unknown): Variables {
  return isRecord(value) ? value : {}
}

export function idsOf(value: unknown): string[] {
  return Array.isArray(value) ? value.map(String) : []
}

export function pageSizeOf(variables: Variables): number | undefined {
  const {pageSize} = recordOf(variables.meta)
  return typeof pageSize === 'number' ? pageSize : undefined
}

/** Mock cursors are page numbers, or offsets, written as texts. */
export function pageFromVariables(variables: Variables): number {
  return numberIn(recordOf(variables.meta).pageCursor)
}

function numberIn(cursor: unknown): number {
  return Number.parseInt(textOf(cursor), 10) || 0
}

export function listMetadataShape(
  variables: Variables,
  count: number,
  nextPageCursor: string | null,
) {
  return {
    __typename: 'ListMetadata',
    count,
    nextPageCursor,
    pageCursor: recordOf(variables.meta).pageCursor ?? null,
    pageSize: pageSizeOf(variables) ?? count,
  }
}

/** Cuts the asked page out of a list that is known whole. */
export function pageOf<Item>(list: readonly Item[], variables: Variables, defaultSize: number) {
  const size = pageSizeOf(variables) ?? defaultSize
  const page = pageFromVariables(variables)
  const start = placeOf(list, recordOf(variables.meta).pageCursor) ?? page * size
  const items = list.slice(start, start + size)
  const next = cursorTo(list, start + size, page + 1)
  return {items, meta: listMetadataShape(variables, items.length, next)}
}

/** The paging of the mock repositories: the cursor says how many items came before. */
export function pageFromOffset<Item>(
  list: readonly Item[],
  cursor: string | null | undefined,
  size: number,
) {
  const start = placeOf(list, cursor) ?? numberIn(cursor)
  const end = start + size
  return {items: list.slice(start, end), nextCursor: cursorTo(list, end, end)}
}

/** Names the next item beside the number, which is wrong as soon as an earlier item leaves. */
function cursorTo(list: readonly unknown[], place: number, number: number): string | null {
  return place < list.length ? `${number} ${idIn(list[place])}` : null
}

function placeOf(list: readonly unknown[], cursor: unknown): number | undefined {
  const [, id] = /^\d+ (.+)$/.exec(textOf(cursor)) ?? []
  const place = id === undefined ? -1 : list.findIndex(item => idIn(item) === id)
  return place < 0 ? undefined : place
}

/** Some items only say something about a thing that has the id. */
function idIn(item: unknown): string {
  const {id, element, cluster, user, message} = recordOf(item)
  return textOf(id ?? recordOf(element ?? cluster ?? user ?? message).id)
}
