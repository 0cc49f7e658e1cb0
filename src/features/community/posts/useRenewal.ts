import {useEffect, useEffectEvent, useRef} from 'react'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {useLatestUploadAnywhere} from '@/features/clusters'
import {useGlobalCreateFlowStore} from '@/features/publish'

/** Asks for posts anew once the user has published some, and with every other `contentKey`. */
export function useRenewal(renew: () => void, contentKey: string | number) {
  const userId = useCurrentUser()?.id ?? null
  const uploadId = useLatestUploadAnywhere(userId)?.jobId
  const createdVersion = useGlobalCreateFlowStore(flow => flow.createdVersion)
  const news = [contentKey, uploadId, createdVersion].join(' ')
  const knownNews = useRef(news)
  const answer = useEffectEvent(renew)

  useEffect(() => {
    if (news === knownNews.current) return
    knownNews.current = news
    answer()
  }, [news])
}
