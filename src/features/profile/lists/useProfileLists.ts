import {useState} from 'react'
import {useRunOnReturn} from '@/platform/pages/useRunOnReturn'
import {useUserClusters} from './useUserClusters'
import {useUserElements} from './useUserElements'

type ProfileLists = {
  /** Nothing is asked without it. */
  ownerId: string | undefined
  /** Reads anew whose profile it is. */
  refetch: () => Promise<void>
}

/** The two lists of a profile, and when they are read anew. */
export function useProfileLists({ownerId, refetch}: ProfileLists) {
  const works = useUserElements({userId: ownerId})
  const clusters = useUserClusters(ownerId)
  const [isRefreshing, setRefreshing] = useState(false)

  const readProfile = () => refetch().catch(() => {})
  function refreshAll() {
    works.refresh()
    clusters.refresh()
    return readProfile()
  }

  async function pullRefresh() {
    setRefreshing(true)
    await refreshAll()
    setRefreshing(false)
  }

  /** Keeps all loaded pages, and with them the reader's place. */
  function revalidate() {
    works.revalidate()
    // New ones are made at the end of the list, by those who have read on, and stand at its front.
    clusters.showNews()
    void readProfile()
  }
  useRunOnReturn(revalidate)

  return {works, clusters, isRefreshing, refreshAll, revalidate, pullRefresh}
}
