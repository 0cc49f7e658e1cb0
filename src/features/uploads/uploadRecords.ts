import {useMemo} from 'react'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {useRunOnChange} from '@/platform/useRunOnChange'
import {matchesUploadScope, type UploadRecord, type UploadScope} from './uploadRules'
import {useUploadStore} from './uploadStore'

export function useStoredUploads({userId, clusterId}: UploadScope): UploadRecord[] {
  const records = useUploadStore(({records}) => records)
  return useMemo(
    () => records.filter(upload => matchesUploadScope(upload, {userId, clusterId})),
    [records, userId, clusterId],
  )
}

/** Changes each time that an upload has become an element: then the grid's list is out of date. */
export function useLatestCompletedUpload(scope: UploadScope): {jobId: string} | null {
  return latestCompleted(useStoredUploads(scope))
}

/** The same wherever the user's uploads go, for lists that show posts from every place. */
export function useLatestUploadAnywhere(userId: string | null): {jobId: string} | null {
  return useUploadStore(({records}) =>
    latestCompleted(records.filter(upload => upload.userId === userId)),
  )
}

/** For pages that name own collections: an arrival changes the count, and maybe the cover. */
export function useRunAfterUploads(run: () => void) {
  useRunOnChange(useLatestUploadAnywhere(useCurrentUser()?.id ?? null)?.jobId, run)
}

/** Of a group that arrived together, the first. */
export function latestCompleted(uploads: readonly UploadRecord[]): UploadRecord | null {
  return uploads.reduce<UploadRecord | null>(
    (latest, upload) => ((upload.completedAt ?? 0) > (latest?.completedAt ?? 0) ? upload : latest),
    null,
  )
}
