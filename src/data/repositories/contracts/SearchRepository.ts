import type {ElementTileItem} from '../records/elements'
import type {CursorPage} from '../records/pages'
import type {
  SearchAvailability,
  SearchClusterResult,
  SearchHistoryItem,
  SearchStarter,
  SearchUserResult,
  TypeaheadItem,
} from '../records/search'

export type SearchRepository = {
  /** At most three. */
  getStarters(): Promise<SearchStarter[]>
  getHistory(): Promise<SearchHistoryItem[]>
  forgetHistoryItem(itemId: string): Promise<void>
  clearHistory(): Promise<void>
  rememberSearchTerm(searchTerm: string): Promise<void>
  getAvailability(): SearchAvailability
  /** Terms, then users, then clusters. */
  getTypeahead(searchTerm: string): Promise<TypeaheadItem[]>
  /** The colour is hexadecimal, with or without "#". */
  searchElements(
    searchTerm: string,
    color: string | null | undefined,
    cursor: string | null,
  ): Promise<CursorPage<ElementTileItem>>
  searchClusters(
    searchTerm: string,
    cursor: string | null,
  ): Promise<CursorPage<SearchClusterResult>>
  searchUsers(searchTerm: string, cursor: string | null): Promise<CursorPage<SearchUserResult>>
}
