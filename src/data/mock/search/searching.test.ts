import {SEEDS} from '../seeds'
import {
  mockSearchClusters,
  mockSearchElementSeeds,
  mockSearchUsers,
  mockTypeahead,
} from './searching'

const seedsFound = (query: string, color: string | null = null, length = 12) =>
  mockSearchElementSeeds(query, color, 0, length).items.map(({seed}) => SEEDS.indexOf(seed))

it.each([
  ['ink', null, 4, [5, 7, 14, 5]],
  ['inks', null, 3, [5, 7, 14]],
  ['i', null, 5, [5, 7, 14, 3, 17]],
  ['', '4A90E2', 12, [0, 2, 3, 5, 6, 8, 9, 11, 12, 14, 15, 17]],
  ['', null, 12, []],
  ['ink ZZZ', null, 12, []],
])('finds pictures for "%s" in colour %s', (query, color, length, seeds) => {
  expect(seedsFound(query, color, length)).toEqual(seeds)
})

it('ends after three pages', () => {
  expect(mockSearchElementSeeds('ink', null, 1, 12).nextCursor).toBe('2')
  expect(mockSearchElementSeeds('ink', null, 2, 12).nextCursor).toBeNull()
})

it.each([
  ['sil', ['sil silver'], [], ['search-c-3']],
  ['silver', ['silver'], [], ['search-c-3']],
  ['silver ri', ['silver silver', 'silver ring'], [], []],
  ['s', ['s silver'], ['spaces', 'shop', 'studio'], ['search-c-3', 'search-c-4']],
])('suggests while somebody types "%s"', (query, terms, usernames, clusterIds) => {
  const suggested = mockTypeahead(query)

  expect(suggested.terms).toEqual(terms)
  expect(suggested.users.map(({username}) => username)).toEqual(usernames)
  expect(suggested.clusters.map(({id}) => id)).toEqual(clusterIds)
})

it('lists every collection but nobody for an empty search', () => {
  expect(mockSearchClusters('')).toHaveLength(7)
  expect(mockSearchUsers('')).toEqual([])
})
