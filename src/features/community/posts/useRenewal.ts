import {useEffect, useEffectEvent, useRef} from 'react'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {useLatestUploadAnywhere} from '@/features/uploads'
import {useGlobalCreateFlowStore} from '@/ui/opening'

type Posts = {
  /** Also puts new posts before those that the user has scrolled to. */
  showNews: () => void
  revalidate: () => void
}

/** Asks for posts anew once the user has published some, and with every other `contentKey`. */
export function useRenewal({showNews, revalidate}: Posts, contentKey: string | number) {
  const userId = useCurrentUser()?.id ?? null
  const uploadId = useLatestUploadAnywhere(userId)?.jobId
  const createdVersion = useGlobalCreateFlowStore(flow => flow.createdVersion)
  useRunOnChange([uploadId, createdVersion].join(' '), showNews)
  useRunOnChange(contentKey, revalidate)
}

function useRunOnChange(value: string | number, callback: () => void) {
  const knownValue = useRef(value)
  const run = useEffectEvent(callback)

  useEffect(() => {
    if (value === knownValue.current) return
    knownValue.current = value
    run()
  }, [value])
}
