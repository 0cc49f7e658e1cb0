import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {useRunOnChange} from '@/platform/useRunOnChange'
import {useGlobalCreateFlowStore} from '@/ui/opening'
import {useLatestUploadAnywhere} from './uploadRecords'

/**
 * For what changes with each own post: asks anew once the user has published something, wherever it
 * went, and with every other `contentKey`.
 */
export function useRenewal(askAnew: () => void, contentKey = '') {
  const userId = useCurrentUser()?.id ?? null
  const uploadId = useLatestUploadAnywhere(userId)?.jobId
  const createdVersion = useGlobalCreateFlowStore(flow => flow.createdVersion)
  useRunOnChange([uploadId, createdVersion, contentKey].join(' '), askAnew)
}
