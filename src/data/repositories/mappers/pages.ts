import type {CursorPage} from '../records/pages'
import {mapReadable} from './mapReadable'
import type {Maybe} from './maybe'

export type ListAnswer<Item> = {
  items?: Maybe<readonly Item[]>
  meta?: Maybe<{nextPageCursor?: Maybe<string>}>
}

/** What to ask for; without a cursor the first page. */
export function META(pageSize: number, pageCursor: Maybe<string> = null) {
  return {pageSize, pageCursor: pageCursor ?? null}
}

/** A service that names a page again once it has given it knows no further ones. */
export function cursorAfter(asked: string | null, next: string | null): string | null {
  return next === asked ? null : next
}

export function toPage<Answer, Item>(
  list: Maybe<ListAnswer<Answer>>,
  mapItem: (answer: Answer) => Item,
): CursorPage<Item> {
  return {
    items: mapReadable(list?.items, mapItem),
    nextCursor: list?.meta?.nextPageCursor ?? null,
  }
}
