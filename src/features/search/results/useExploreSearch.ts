import {useMemo} from 'react'
import {createListMerger} from '@/data/client/lists/listMergers'
import type {CursorPaginationOptions} from '@/data/client/lists/paginatedQuery'
import {useCursorPaginatedQuery} from '@/data/client/lists/useCursorPaginatedQuery'
import type {ResultOf} from '@/data/operations/document'
import {
  SearchClustersDocument,
  SearchGlobalElementTilesDocument,
  SearchUsersDocument,
} from '@/data/operations/search'
import {useClusterStore} from '@/data/repositories/clusterStore'
import {treatmentFor, useContentFilterStore} from '@/data/repositories/contentFiltering'
import {CONTENT_TYPES} from '@/data/repositories/contentTypes'
import {toElementTile} from '@/data/repositories/mappers/elementTiles'
import {mapReadable} from '@/data/repositories/mappers/mapReadable'
import {mapSearchClusterResult, mapSearchUserResult} from '@/data/repositories/mappers/search'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {normalizeHexColor} from './colors'

type FoundElement = NonNullable<
  ResultOf<typeof SearchGlobalElementTilesDocument>['searchElements']
>['results'][number]

const elementPages: CursorPaginationOptions<
  ResultOf<typeof SearchGlobalElementTilesDocument>,
  FoundElement
> = {
  pageSize: 120,
  getItems: ({searchElements}) => searchElements?.results ?? [],
  getNextCursor: ({searchElements}) => searchElements?.meta.nextPageCursor,
  mergeData: createListMerger('searchElements', 'results'),
  keepPreviousNonEmptyData: true,
}

const ORDERS = {
  relevance: 'RELEVANT',
  latest: 'LATEST',
  oldest: 'OLDEST',
  popular: 'POPULAR',
  random: 'RANDOM',
} as const

type ElementSearch = {
  /** Either may be missing, but not both. */
  searchTerm: string
  searchColor?: string | null
  /** Only the user's own elements, or those of the people whom they follow. */
  sourceOption?: 'myTavik' | 'following'
  elementType?: keyof typeof CONTENT_TYPES
  sortBy?: keyof typeof ORDERS
}

export function useExploreSearchElements({
  searchTerm,
  searchColor,
  sourceOption,
  elementType = 'all',
  sortBy = 'relevance',
}: ElementSearch) {
  const viewerId = useCurrentUser()?.id ?? ''
  const term = searchTerm.trim()
  const color = normalizeHexColor(searchColor)?.slice(1).toUpperCase()
  const list = useCursorPaginatedQuery(
    SearchGlobalElementTilesDocument,
    {
      variables: {
        searchTerm: term,
        searchColor: color,
        origin: 'SEARCH_BOX',
        order: ORDERS[sortBy],
        contentType: CONTENT_TYPES[elementType],
        searchUserId: sourceOption === 'myTavik' ? viewerId : undefined,
        followerId: sourceOption === 'following' ? viewerId : undefined,
        viewerId,
      },
      pause: !term && !color,
      requestPolicy: 'network-only',
    },
    elementPages,
  )
  const {items} = list
  const elements = useMemo(
    () => items.flatMap(({element}) => (element ? toElementTile(element) : [])),
    [items],
  )
  return {...list, elements}
}

const clusterPages: CursorPaginationOptions<
  ResultOf<typeof SearchClustersDocument>,
  NonNullable<ResultOf<typeof SearchClustersDocument>['searchClusters']>['items'][number]
> = {
  pageSize: 12,
  getItems: ({searchClusters}) => searchClusters?.items ?? [],
  getNextCursor: ({searchClusters}) => searchClusters?.meta.nextPageCursor,
  mergeData: createListMerger('searchClusters'),
  keepPreviousNonEmptyData: true,
}

/** Without the collections that the user has deleted, or whose cover they do not want to see. */
export function useExploreSearchClusters(searchTerm: string) {
  const followerId = useCurrentUser()?.id ?? null
  const settings = useContentFilterStore(filter => filter.settings)
  const deletedIds = useClusterStore(({deletedClusterIds}) => deletedClusterIds)
  const list = useCursorPaginatedQuery(
    SearchClustersDocument,
    {
      variables: {searchTerm, followerId},
      pause: !searchTerm.trim(),
      requestPolicy: 'network-only',
    },
    clusterPages,
  )
  const {items} = list
  const clusters = useMemo(
    () =>
      mapReadable(items, cluster => {
        const {aiGenerated, notSafeForWorkStatus: nsfw} = cluster.cover ?? {}
        const isHidden = cluster.cover && treatmentFor({nsfw, aiGenerated}, settings) === 'Hide'
        return isHidden || deletedIds.includes(cluster.id) ? null : mapSearchClusterResult(cluster)
      }),
    [items, settings, deletedIds],
  )
  return {...list, clusters}
}

type FoundUsers = ResultOf<typeof SearchUsersDocument>

const userPages: CursorPaginationOptions<
  FoundUsers,
  FoundUsers['search']['users']['items'][number]
> = {
  pageSize: 20,
  getItems: ({search}) => search?.users?.items ?? [],
  getNextCursor: ({search}) => search?.users?.meta.nextPageCursor,
  mergeData: mergeSearchUsers,
  keepPreviousNonEmptyData: true,
}

export function useExploreSearchProfiles(searchTerm: string) {
  const userId = useCurrentUser()?.id ?? null
  const list = useCursorPaginatedQuery(
    SearchUsersDocument,
    {variables: {searchTerm, userId}, pause: !searchTerm.trim(), requestPolicy: 'network-only'},
    userPages,
  )
  const {items} = list
  const users = useMemo(() => items.map(mapSearchUserResult), [items])
  return {...list, users}
}

/** The people stand one level deeper than other lists. */
function mergeSearchUsers(loaded: FoundUsers, page: FoundUsers): FoundUsers {
  const users = page.search?.users
  if (!users) return page
  const items = [...(loaded.search?.users?.items ?? []), ...users.items]
  return {...page, search: {...page.search, users: {...users, items}}}
}
