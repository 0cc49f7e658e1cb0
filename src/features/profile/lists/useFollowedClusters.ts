import {useMemo} from 'react'
import {usePagedField} from '@/data/client/lists/usePagedField'
import {GetFollowedClustersDocument} from '@/data/operations/clusterLists'
import {mapClusterListItem} from '@/data/repositories/mappers/clusters'
import {mapReadable} from '@/data/repositories/mappers/mapReadable'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'

const PAGE_SIZE = 20

type FollowedClustersQuery = {
  /** Nothing is asked without it. */
  followerId: string | null | undefined
  searchTerm?: string
}

/** The public collections that a user follows. */
export function useFollowedClusters({followerId, searchTerm = ''}: FollowedClustersQuery) {
  const viewerId = useCurrentUser()?.id
  const {items, ...list} = usePagedField(
    GetFollowedClustersDocument,
    'clusters',
    {
      variables: {
        followerId: followerId ?? '',
        userId: viewerId,
        searchTerm: searchTerm.trim() || undefined,
      },
      pause: !followerId,
      refetchOnFocus: true,
    },
    {pageSize: PAGE_SIZE},
  )
  const collections = useMemo(
    () =>
      mapReadable(items, cluster => {
        // Only the first page is read again after a visit to a collection.
        const isUnfollowed = followerId === viewerId && cluster.isFollowed === false
        return isUnfollowed ? null : mapClusterListItem(cluster)
      }),
    [items, followerId, viewerId],
  )
  return {...list, collections}
}
