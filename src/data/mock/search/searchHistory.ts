import type {SearchHistoryItem} from '@/data/repositories/records/search'

const MAX_LENGTH = 20

// Newest first, and replaced as a whole, so that a list handed out earlier stays as it was.
let history: SearchHistoryItem[] = [
  {id: 'history-1', searchTerm: 'portraits drawn in charcoal'},
  {id: 'history-2', searchTerm: 'Sonia Delaunay patterns'},
]

export function getMockSearchHistory(): SearchHistoryItem[] {
  return [...history]
}

export function rememberMockSearchTerm(term: string) {
  const searchTerm = term.trim()
  if (!searchTerm) return
  const others = history.filter(item => item.searchTerm.toLowerCase() !== searchTerm.toLowerCase())
  history = [{id: `history-${Date.now()}`, searchTerm}, ...others].slice(0, MAX_LENGTH)
}

export function forgetMockSearchTerm(term: string) {
  history = history.filter(({searchTerm}) => searchTerm !== term)
}

export function forgetMockSearchHistoryItem(itemId: string) {
  history = history.filter(({id}) => id !== itemId)
}

export function clearMockSearchHistory() {
  history = []
}
