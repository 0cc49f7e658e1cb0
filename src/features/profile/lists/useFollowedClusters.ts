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
  const {items, ...list} = usePagedField(
    GetFollowedClustersDocument,
    'clusters',
    {
      variables: {
        followerId: followerId ?? '',
        userId: useCurrentUser()?.id,
        searchTerm: searchTerm.trim() || undefined,
      },
      pause: !followerId,
      refetchOnFocus: true,
    },
    {pageSize: PAGE_SIZE},
  )
  const collections = useMemo(
    // What this list says of covers are flags alone; the address stands beside them.
    () => mapReadable(items, ({cover: _flags, ...cluster}) => mapClusterListItem(cluster)),
    [items],
  )
  return {...list, collections}
}
