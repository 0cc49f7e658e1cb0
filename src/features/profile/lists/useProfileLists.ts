import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {useLatestCompletedUpload} from '@/features/clusters'
import {useGlobalCreateFlowStore} from '@/features/publish'
import {useRunOnReturn} from '@/platform/useRunOnReturn'
import {useUserClusters} from './useUserClusters'
import {useUserElements} from './useUserElements'

type ProfileLists = {
  /** Nothing is asked without it. */
  ownerId: string | undefined
  isMyProfile: boolean
  /** Reads anew whose profile it is. */
  refetch: () => Promise<void>
}

/** The two lists of a profile, and when they are read anew. */
export function useProfileLists({ownerId, isMyProfile, refetch}: ProfileLists) {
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
    clusters.revalidate()
    void readProfile()
  }
  useRunOnReturn(revalidate)
  useNewsOfOwnWorks(isMyProfile, () => void refreshAll())

  return {works, clusters, isRefreshing, refreshAll, revalidate, pullRefresh}
}

/** Something new has come onto the own profile: an upload, or what was made elsewhere in the app. */
function useNewsOfOwnWorks(isMyProfile: boolean, onNews: () => void) {
  const userId = useCurrentUser()?.id ?? null
  const uploadId = useLatestCompletedUpload({
    userId: isMyProfile ? userId : null,
    clusterId: null,
  })?.jobId
  const createdVersion = useGlobalCreateFlowStore(flow => flow.createdVersion)
  const seenVersion = useRef(createdVersion)
  const tell = useEffectEvent(onNews)

  useEffect(() => {
    if (uploadId) tell()
  }, [uploadId])
  useEffect(() => {
    if (createdVersion === seenVersion.current) return
    seenVersion.current = createdVersion
    if (isMyProfile) tell()
  }, [createdVersion, isMyProfile])
}
