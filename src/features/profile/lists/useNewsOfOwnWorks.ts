import {useEffect, useEffectEvent, useRef} from 'react'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {useLatestCompletedUpload} from '@/features/uploads'
import {useGlobalCreateFlowStore} from '@/ui/opening'

/** Something new has come onto the own profile: an upload, or what was made elsewhere in the app. */
export function useNewsOfOwnWorks(isMyProfile: boolean, onNews: () => void) {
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
