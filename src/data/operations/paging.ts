import {fragment} from './document'

export type ListMetadataInput = {
  pageSize?: number
  /** The `nextPageCursor` of the page before; none asks for the first page. */
  pageCursor?: string | null
}

export type ListMetadata = {
  /** Entries of the whole list. */
  count: number
  /** Null on the last page. */
  nextPageCursor: string | null
  pageCursor: string | null
  pageSize: number
}

/** One page of a list, with as much of the paging block as the document asks for. */
export type Page<Item, Metadata extends keyof ListMetadata = keyof ListMetadata> = {
  items: Item[]
  meta: Pick<ListMetadata, Metadata>
}

export const listMetadata = fragment`
  fragment ListMetadata on ListMetadata { __typename count nextPageCursor pageCursor pageSize }
`
