import {mutateOnce} from '@/data/client/requests'
import {ForgetGlobalSearchHistorySearchTermDocument} from '@/data/operations/searchHistory'
import {ApiSearchRepository} from '@/data/repositories/api/ApiSearchRepository'
import type {TypeaheadItem} from '@/data/repositories/records/search'
import {requireUserId} from '@/data/repositories/session/sessionStore'
import {remember, tileOfSeed} from '../elements'
import {findMyNotes} from '../profiles/myElements'
import {STARTERS} from '../search/searchData'
import {forgetMockSearchHistoryItem, getMockSearchHistory} from '../search/searchHistory'
import {
  mockSearchClusters,
  mockSearchElementSeeds,
  mockSearchUsers,
  mockTypeahead,
} from '../search/searching'
import {after} from '../wait'
import {asAnswered} from './asAnswered'

const RESULTS_MS = 420
const PAGE_SIZE = 12

export class MockSearchRepository extends ApiSearchRepository {
  override async getStarters() {
    return after(320, STARTERS)
  }

  override async getHistory() {
    return after(120, getMockSearchHistory())
  }

  override async forgetHistoryItem(itemId: string) {
    const item = getMockSearchHistory().find(({id}) => id === itemId)
    if (!item) return
    const variables = {ownerId: requireUserId(), searchTerm: item.searchTerm}
    await mutateOnce(ForgetGlobalSearchHistorySearchTermDocument, variables)
    forgetMockSearchHistoryItem(itemId)
  }

  override async getTypeahead(query: string): Promise<TypeaheadItem[]> {
    if (!query.trim()) return after(150, [])
    const {terms, users, clusters} = mockTypeahead(query)
    return after(180, [
      ...terms.map(term => ({kind: 'term' as const, id: `term-${term}`, searchTerm: term})),
      ...users.map(user => ({kind: 'user' as const, ...user})),
      ...clusters.map(cluster => ({kind: 'cluster' as const, ...cluster})),
    ])
  }

  override async searchElements(
    query: string,
    color: string | null | undefined,
    cursor: string | null,
  ) {
    const page = Number(cursor ?? 0)
    const found = mockSearchElementSeeds(query, color ?? null, page, PAGE_SIZE)
    const notes = page === 0 ? findMyNotes(query) : []
    const pictures = found.items.map(({id, seed}) => remember(tileOfSeed(id, seed)))
    const items = [...notes, ...pictures].map(asAnswered)
    return after(RESULTS_MS, {items, nextCursor: found.nextCursor})
  }

  override async searchClusters(query: string) {
    return after(RESULTS_MS, {items: mockSearchClusters(query), nextCursor: null})
  }

  override async searchUsers(query: string) {
    return after(RESULTS_MS, {items: mockSearchUsers(query), nextCursor: null})
  }
}
