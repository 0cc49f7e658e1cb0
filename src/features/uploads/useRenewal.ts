import {useEffect, useEffectEvent, useRef} from 'react'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {useGlobalCreateFlowStore} from '@/ui/opening'
import {useLatestUploadAnywhere} from './uploadRecords'

/**
 * For what changes with each own post: asks anew once the user has published something, wherever it
 * went, and with every other `contentKey`.
 */
export function useRenewal(askAnew: () => void, contentKey: string | number = '') {
  const userId = useCurrentUser()?.id ?? null
  const uploadId = useLatestUploadAnywhere(userId)?.jobId
  const createdVersion = useGlobalCreateFlowStore(flow => flow.createdVersion)
  const occasion = [uploadId, createdVersion, contentKey].join(' ')
  const knownOccasion = useRef(occasion)
  const ask = useEffectEvent(askAnew)

  useEffect(() => {
    if (occasion === knownOccasion.current) return
    knownOccasion.current = occasion
    ask()
  }, [occasion])
}
