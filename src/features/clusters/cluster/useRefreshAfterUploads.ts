import {useEffect, useEffectEvent} from 'react'
import {type UploadScope, useLatestCompletedUpload} from '@/features/uploads'

const NOWHERE: UploadScope = {userId: null, clusterId: null}

/** What has arrived in a collection shows there at once. */
export function useRefreshAfterUploads(scope: UploadScope | null, refresh: () => void) {
  const completed = useLatestCompletedUpload(scope ?? NOWHERE)
  const refreshNow = useEffectEvent(refresh)
  const jobId = completed?.jobId

  useEffect(() => {
    if (jobId !== undefined) refreshNow()
  }, [jobId])
}
