import {useEffect, useEffectEvent, useRef} from 'react'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {useLatestUploadAnywhere} from '@/features/uploads'
import {useGlobalCreateFlowStore} from '@/ui/opening'

/**
 * Asks for new posts once the user has published some, and with every other `contentKey`, also
 * before those that they have scrolled to.
 */
export function useRenewal(showNews: () => void, contentKey: string | number) {
  const userId = useCurrentUser()?.id ?? null
  const uploadId = useLatestUploadAnywhere(userId)?.jobId
  const createdVersion = useGlobalCreateFlowStore(flow => flow.createdVersion)
  const occasion = [uploadId, createdVersion, contentKey].join(' ')
  const knownOccasion = useRef(occasion)
  const ask = useEffectEvent(showNews)

  useEffect(() => {
    if (occasion === knownOccasion.current) return
    knownOccasion.current = occasion
    ask()
  }, [occasion])
}
