import {useEffect, useEffectEvent} from 'react'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {useLatestCompletedUpload} from '@/features/uploads'
import {useRunOnChange} from '@/platform/useRunOnChange'
import {useGlobalCreateFlowStore} from '@/ui/opening'

/** Something new has come onto the own profile: an upload, or what was made elsewhere in the app. */
export function useNewsOfOwnWorks(isMyProfile: boolean, onNews: () => void) {
  const userId = useCurrentUser()?.id ?? null
  const uploadId = useLatestCompletedUpload({
    userId: isMyProfile ? userId : null,
    clusterId: null,
  })?.jobId
  const createdVersion = useGlobalCreateFlowStore(flow => flow.createdVersion)
  const tell = useEffectEvent(onNews)

  useEffect(() => {
    if (uploadId) tell()
  }, [uploadId])
  useRunOnChange(createdVersion, () => isMyProfile && onNews())
}
