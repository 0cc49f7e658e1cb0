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
  return Number(recordOf(variables.meta).pageCursor ?? 0)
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
  const items = list.slice(page * size, (page + 1) * size)
  const next = (page + 1) * size < list.length ? String(page + 1) : null
  return {items, meta: listMetadataShape(variables, items.length, next)}
}

/** The paging of the mock repositories: the cursor says how many items came before. */
export function pageFromOffset<Item>(
  list: readonly Item[],
  cursor: string | null | undefined,
  size: number,
) {
  const offset = Number(cursor ?? 0)
  const end = offset + size
  return {items: list.slice(offset, end), nextCursor: end < list.length ? String(end) : null}
}
