import {isRecord} from '@/platform/isRecord'
import type {EntityLink, UpdaterCache} from '../config'
import {makeFieldKey} from '../keys'
import {ROOT_QUERY_ENTITY_KEY} from '../rootFields'
import {asId, asNumber, asRecord} from './input'

/** Screens ask for these lists in pages of this size. */
export const LIST_PAGE_SIZE = 40

export const LISTS_OF_POSTS = ['channelElements', 'spotlightElements']

type ListChange<Item> = {
  readonly items: readonly Item[]
  readonly countChange: number
}

/**
 * Changes the first page of a list if it is held, and the count beside it, which alone shows.
 * `Item` is what the list holds: links, or objects with a link inside.
 */
export function changeList<Item = EntityLink>(
  cache: UpdaterCache,
  field: string,
  args: object,
  change: (items: readonly Item[]) => ListChange<Item> | undefined,
) {
  changePage(cache, makeFieldKey(field, args), change)
}

/** Changes the page of a list that is held under the key. */
export function changePage<Item = EntityLink>(
  cache: UpdaterCache,
  key: string,
  change: (items: readonly Item[]) => ListChange<Item> | undefined,
) {
  const list = asRecord(cache.readFieldByKey(ROOT_QUERY_ENTITY_KEY, key))
  const held = itemsOn<Item>(cache, key)
  const changed = held && change(held)
  if (!changed) return

  const {items, countChange} = changed
  const count = asNumber(asRecord(list.meta).count)
  const meta = count !== undefined && {
    meta: {...asRecord(list.meta), count: cache.count(key, count, countChange)},
  }
  // A page may grow beyond its size: what fell off its end would be on no page at all.
  cache.writeFieldByKey(ROOT_QUERY_ENTITY_KEY, key, {...list, items, ...meta})
}

const CURSOR = /"pageCursor":"(?:[^"\\]|\\.)*",/

export function isFirstPage(key: string): boolean {
  return !CURSOR.test(key)
}

/**
 * Takes elements off a list, wherever the user has read on to, as that page is not asked for again.
 * Without a `count`, only those on pages that are held are known to have been there.
 */
export function takeOffList(
  cache: UpdaterCache,
  field: string,
  args: object,
  elementIds: readonly string[],
  count?: number,
) {
  const firstPage = makeFieldKey(field, {...args, meta: {pageSize: LIST_PAGE_SIZE}})
  const pages = cache.rootFieldKeys(field).filter(key => key.replace(CURSOR, '') === firstPage)
  const isTaken = ({__ref}: EntityLink) =>
    elementIds.includes(asId(cache.readFieldByKey(__ref, 'id')) ?? '')
  // Pages from before a refresh are still held, so that several may have the same one.
  const taken = pages.flatMap(page => itemsOn(cache, page) ?? []).filter(isTaken)
  const countChange = -(count ?? new Set(taken.map(({__ref}) => __ref)).size)
  for (const page of pages) {
    changePage(cache, page, items => {
      const others = items.filter(item => !isTaken(item))
      // Each page that changes takes time in a long list.
      if (page !== firstPage && others.length === items.length) return undefined
      return {items: others, countChange}
    })
  }
}

type Found = {readonly element?: EntityLink | null}

/** Takes elements off all pages that a search within one collection or profile has found. */
export function takeOffFound(
  cache: UpdaterCache,
  place: {clusterId: string} | {userId: string},
  elementIds: readonly string[],
) {
  const asked = JSON.stringify(place).slice(1, -1)
  for (const key of cache.rootFieldKeys('searchElements').filter(page => page.includes(asked))) {
    const page = asRecord(cache.readFieldByKey(ROOT_QUERY_ENTITY_KEY, key))
    if (!Array.isArray(page.results)) continue
    const results = (page.results as Found[]).filter(
      ({element}) =>
        !element || !elementIds.includes(asId(cache.readFieldByKey(element.__ref, 'id')) ?? ''),
    )
    if (results.length < page.results.length) {
      cache.writeFieldByKey(ROOT_QUERY_ENTITY_KEY, key, {...page, results})
    }
  }
}

/** Of the user's own record and of the profile that others see. */
export function changeStatistics(
  cache: UpdaterCache,
  userId: unknown,
  name: 'numberOfClusters' | 'numberOfElements' | 'numberOfFollowedClusters' | 'numberOfFollowing',
  change: number,
) {
  const id = asId(userId)
  for (const key of [`UserPublicProfile:${id}`, `User:${id}`]) {
    const statistics = asRecord(cache.readFieldByKey(key, 'statistics'))
    const count = asNumber(statistics[name])
    if (count === undefined) continue
    const changed = cache.count(`${key}.${name}`, count, change)
    cache.writeFieldByKey(key, 'statistics', {...statistics, [name]: changed})
  }
}

function itemsOn<Item = EntityLink>(cache: UpdaterCache, key: string): Item[] | undefined {
  const {items} = asRecord(cache.readFieldByKey(ROOT_QUERY_ENTITY_KEY, key))
  if (!Array.isArray(items)) return undefined
  return items.filter(item => isRecord(item) && !isGone(cache, item)) as Item[]
}

function isGone(cache: UpdaterCache, {__ref}: Readonly<Record<string, unknown>>): boolean {
  return typeof __ref === 'string' && cache.readFieldByKey(__ref, 'id') === undefined
}
