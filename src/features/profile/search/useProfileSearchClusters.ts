import {useMemo} from 'react'
import {usePagedField} from '@/data/client/lists/usePagedField'
import {ProfileSearchClustersDocument} from '@/data/operations/clusterLists'
import {useClusterStore} from '@/data/repositories/clusterStore'
import {mapClusterListItem} from '@/data/repositories/mappers/clusters'
import {mapReadable} from '@/data/repositories/mappers/mapReadable'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'

/** They only lead the way to the elements below them. */
const MOST_COLLECTIONS = 3

type ProfileSearch = {
  /** Nothing is asked without it, or without a term. */
  userId: string | null | undefined
  searchTerm: string
}

/** The first collections of a user that bear such a name. */
export function useProfileSearchClusters({userId, searchTerm}: ProfileSearch) {
  const viewerId = useCurrentUser()?.id
  const term = searchTerm.trim()
  const {items, ...list} = usePagedField(
    ProfileSearchClustersDocument,
    'clusters',
    {
      variables: {
        ownerId: userId ?? '',
        pinStatusUserId: viewerId ?? userId ?? '',
        includePinnedState: false,
        currentUserId: viewerId,
        searchTerm: term,
        ...(userId === viewerId ? {} : {isPrivate: false}),
      },
      pause: !userId || !term,
      requestPolicy: 'network-only',
    },
    {pageSize: MOST_COLLECTIONS, preserveDataOnPause: true},
  )
  const deletedClusterIds = useClusterStore(store => store.deletedClusterIds)
  const collections = useMemo(
    () => mapReadable(items, mapClusterListItem).filter(({id}) => !deletedClusterIds.includes(id)),
    [items, deletedClusterIds],
  )
  return {...list, collections}
}
