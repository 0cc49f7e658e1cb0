import type {SearchClusterResult, SearchUserResult} from '@/data/repositories/records/search'
import type {SeedTileRef} from '../feedPages'
import {SEEDS, seedFrom} from '../seeds'
import {KEYWORDS, SEARCH_CLUSTERS, SEARCH_USERS} from './searchData'

const ELEMENT_PAGES = 3
/** Whoever types this sees what a search without results looks like. */
const FINDS_NOTHING = 'zzz'

export function mockSearchElementSeeds(
  query: string,
  color: string | null,
  page: number,
  length: number,
): {items: SeedTileRef[]; nextCursor: string | null} {
  const positions = seedPositionsFor(query, color)
  if (positions.length === 0) return {items: [], nextCursor: null}

  const term = encodeURIComponent(query.trim().toLowerCase())
  const items = Array.from({length}, (_, index) => {
    const position = positions[(page * length + index) % positions.length] ?? 0
    return {id: `search-${term}-${color ?? ''}-${page}-${index}`, seed: seedFrom(SEEDS, position)}
  })
  return {items, nextCursor: page + 1 < ELEMENT_PAGES ? String(page + 1) : null}
}

function seedPositionsFor(query: string, color: string | null): number[] {
  const keywords = matchingKeywords(query)
  const found = KEYWORDS.filter(([keyword]) => keywords.includes(keyword)).flatMap(
    ([, seeds]) => seeds,
  )
  if (found.length > 0) return [...new Set(found)]
  if (!color || query.trim()) return []

  const red = Number.parseInt(color.slice(0, 2), 16) || 0
  return [...SEEDS.keys()].filter(position => (position + red) % 3 !== 0)
}

export function mockSearchClusters(query: string): SearchClusterResult[] {
  const wanted = query.trim().toLowerCase()
  const keywords = matchingKeywords(wanted)
  return SEARCH_CLUSTERS.filter(
    cluster =>
      cluster.name.toLowerCase().includes(wanted) ||
      cluster.keywords.some(keyword => keywords.includes(keyword)),
  ).map(withoutKeywords)
}

export function mockSearchUsers(query: string): SearchUserResult[] {
  if (query.toLowerCase().includes(FINDS_NOTHING)) return []
  const words = wordsOf(query)
  return SEARCH_USERS.filter(user => words.some(word => isNamed(user, word)))
}

export function mockSearchUserById(id: string): SearchUserResult | undefined {
  return SEARCH_USERS.find(user => user.id === id)
}

/** What the search field suggests while somebody types. */
export function mockTypeahead(query: string) {
  const typed = query.trim().toLowerCase()
  if (!typed) return {terms: [], users: [], clusters: []}

  const beforeLastWord = typed.replace(/\s+\S*$/, '')
  return {
    terms: matchingKeywords(typed)
      .slice(0, 4)
      .map(keyword => (keyword === typed ? keyword : `${beforeLastWord} ${keyword}`.trim())),
    users: SEARCH_USERS.filter(user => isNamed(user, typed)).slice(0, 3),
    clusters: SEARCH_CLUSTERS.filter(
      ({name, keywords}) =>
        name.toLowerCase().includes(typed) || keywords.some(keyword => keyword.startsWith(typed)),
    )
      .slice(0, 2)
      .map(withoutKeywords),
  }
}

function matchingKeywords(query: string): string[] {
  if (query.toLowerCase().includes(FINDS_NOTHING)) return []
  const words = wordsOf(query)
  return KEYWORDS.map(([keyword]) => keyword).filter(keyword =>
    words.some(word => word.startsWith(keyword) || keyword.startsWith(word)),
  )
}

function wordsOf(query: string): string[] {
  return query.toLowerCase().split(/\s+/).filter(Boolean)
}

function isNamed({username, name}: SearchUserResult, text: string): boolean {
  return username.includes(text) || name.toLowerCase().includes(text)
}

function withoutKeywords(cluster: (typeof SEARCH_CLUSTERS)[number]): SearchClusterResult {
  const {id, name, ownerUsername, elementCount, cover} = cluster
  return {id, name, ownerUsername, elementCount, cover}
}
