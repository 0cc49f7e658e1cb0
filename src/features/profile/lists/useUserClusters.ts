import {useEffect, useMemo} from 'react'
import {type PagedField, usePagedField} from '@/data/client/lists/usePagedField'
import {CLUSTER_ELEMENT_PAGE_SIZE} from '@/data/client/pageSizes'
import {UserClustersDocument} from '@/data/operations/clusterLists'
import {useClusterStore} from '@/data/repositories/clusterStore'
import type {ClusterSummary} from '@/data/repositories/records/clusters'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {useRunAfterUploads} from '@/features/uploads'
import {arrangeUserClusters, caughtUpClusterIds} from './userClusters'

export type CollectionList = Omit<PagedField<unknown>, 'items'> & {
  collections: readonly ClusterSummary[]
}

/** A user's collections; of other people's, only the public ones. */
export function useUserClusters(ownerId: string | null | undefined): CollectionList {
  const viewerId = useCurrentUser()?.id
  const isOwn = Boolean(ownerId) && ownerId === viewerId
  const {items, ...list} = usePagedField(
    UserClustersDocument,
    'userClusters',
    // The cache finds the own first page under exactly these arguments, to keep it up to date.
    {
      variables: {
        userId: ownerId ?? '',
        pinStatusUserId: viewerId ?? ownerId ?? '',
        includePinnedState: isOwn,
        followerId: viewerId,
        ...(isOwn ? {} : {filters: {isPrivate: false}}),
      },
      pause: !ownerId,
    },
    {pageSize: CLUSTER_ELEMENT_PAGE_SIZE},
  )
  useRunAfterUploads(() => isOwn && list.showNews())

  const pinnedClusterOverrides = useClusterStore(store => store.pinnedClusterOverrides)
  const deletedClusterIds = useClusterStore(store => store.deletedClusterIds)
  const clearPinnedClusterOverrides = useClusterStore(store => store.clearPinnedClusterOverrides)

  useEffect(() => {
    clearPinnedClusterOverrides(caughtUpClusterIds(items, {pinnedClusterOverrides}))
  }, [items, pinnedClusterOverrides, clearPinnedClusterOverrides])

  const collections = useMemo(
    () => arrangeUserClusters(items, {pinnedClusterOverrides, deletedClusterIds}),
    [items, pinnedClusterOverrides, deletedClusterIds],
  )
  return {...list, collections}
}
