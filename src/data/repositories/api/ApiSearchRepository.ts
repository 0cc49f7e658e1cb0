import {gql} from '@/data/client/requests'
import {
  GlobalSearchTypeaheadClustersDocument,
  SearchAutocompleteDocument,
  SearchClustersDocument,
  SearchGlobalElementTilesDocument,
  SearchStartersDocument,
  SearchUsersDocument,
} from '@/data/operations/search'
import {
  ForgetAllGlobalSearchHistoryDocument,
  ForgetGlobalSearchHistorySearchTermDocument,
  RememberGlobalSearchHistorySearchTermDocument,
  SearchGlobalSearchHistoryDocument,
} from '@/data/operations/searchHistory'
import type {FeatureFlagRepository} from '../contracts/FeatureFlagRepository'
import type {SearchRepository} from '../contracts/SearchRepository'
import {isSearchMaintenanceEnabled} from '../featureFlags'
import {ELEMENT_LIST_PAGE_SIZE} from '../listSizes'
import {mapReadable} from '../mappers/mapReadable'
import {META, toPage} from '../mappers/pages'
import {
  mapFoundElements,
  mapSearchClusterResult,
  mapSearchStarter,
  mapSearchUserResult,
} from '../mappers/search'
import type {SearchAvailability, TypeaheadItem} from '../records/search'
import {currentUserId, requireUserId} from '../session/sessionStore'
import {requireSuccess} from './outcome'

const HISTORY_PREFIX = 'term:'

export class ApiSearchRepository implements SearchRepository {
  constructor(private readonly flags: FeatureFlagRepository) {}

  async getStarters() {
    const variables = {count: 5, userId: requireUserId()}
    const {searches} = await gql(SearchStartersDocument, variables)
    const starters = mapReadable(searches?.searchStarters, mapSearchStarter)
    const isFirstOfItsId = ({id}: {id: string}, index: number) =>
      starters.findIndex(other => String(other.id) === String(id)) === index
    return starters.filter(isFirstOfItsId).slice(0, 3)
  }

  async getHistory() {
    const variables = {ownerId: requireUserId()}
    const {globalSearchHistory} = await gql(SearchGlobalSearchHistoryDocument, variables)
    return mapReadable(globalSearchHistory?.entries, ({searchTerm}) =>
      searchTerm ? {id: HISTORY_PREFIX + searchTerm, searchTerm} : null,
    )
  }

  async forgetHistoryItem(itemId: string) {
    const searchTerm = itemId.startsWith(HISTORY_PREFIX)
      ? itemId.slice(HISTORY_PREFIX.length)
      : itemId
    const variables = {ownerId: requireUserId(), searchTerm}
    const {globalSearchHistory: history} = await gql(
      ForgetGlobalSearchHistorySearchTermDocument,
      variables,
    )
    requireSuccess(history?.forgetSearchTerm, 'forgetSearchTerm')
  }

  async clearHistory() {
    const variables = {ownerId: requireUserId()}
    const {globalSearchHistory} = await gql(ForgetAllGlobalSearchHistoryDocument, variables)
    requireSuccess(globalSearchHistory?.forgetAll, 'forgetSearchHistory')
  }

  async rememberSearchTerm(searchTerm: string) {
    const variables = {ownerId: requireUserId(), searchTerm}
    await gql(RememberGlobalSearchHistorySearchTermDocument, variables)
  }

  getAvailability(): SearchAvailability {
    return isSearchMaintenanceEnabled(this.flags) ? 'maintenance-disabled' : 'available'
  }

  async getTypeahead(searchTerm: string): Promise<TypeaheadItem[]> {
    const variables = {searchTerm, meta: {pageSize: 3}, userId: currentUserId()}
    const [{search}, {searchClusters}] = await Promise.all([
      gql(SearchAutocompleteDocument, variables),
      gql(GlobalSearchTypeaheadClustersDocument, variables),
    ])
    return [
      ...toPage(search?.autocompleteSuggestions, toTermItem).items,
      ...toPage(search?.users, user => ({kind: 'user' as const, ...mapSearchUserResult(user)}))
        .items,
      ...toPage(searchClusters, cluster => ({
        kind: 'cluster' as const,
        ...mapSearchClusterResult(cluster),
      })).items,
    ]
  }

  async searchElements(
    searchTerm: string,
    color: string | null | undefined,
    cursor: string | null,
  ) {
    const viewerId = requireUserId()
    const {searchElements} = await gql(SearchGlobalElementTilesDocument, {
      searchTerm,
      searchColor: color?.replace(/^#/, '').toUpperCase() || null,
      origin: 'EXPLORE',
      meta: META(ELEMENT_LIST_PAGE_SIZE, cursor),
      followerId: viewerId,
      viewerId,
    })
    return mapFoundElements(searchElements)
  }

  async searchClusters(searchTerm: string, cursor: string | null) {
    const meta = META(ELEMENT_LIST_PAGE_SIZE, cursor)
    const variables = {searchTerm, meta, followerId: currentUserId()}
    const {searchClusters} = await gql(SearchClustersDocument, variables)
    return toPage(searchClusters, mapSearchClusterResult)
  }

  async searchUsers(searchTerm: string, cursor: string | null) {
    const meta = META(ELEMENT_LIST_PAGE_SIZE, cursor)
    const variables = {searchTerm, meta, userId: currentUserId()}
    const {search} = await gql(SearchUsersDocument, variables)
    return toPage(search?.users, mapSearchUserResult)
  }
}

function toTermItem({searchTerm}: {searchTerm: string}): TypeaheadItem {
  return {kind: 'term', id: `term-${searchTerm}`, searchTerm}
}
