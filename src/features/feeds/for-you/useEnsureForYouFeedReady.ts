import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {repositories} from '@/data/repositories/repositories'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'

type ForYouReadinessEntry = {
  hasReadyOnce: boolean
  status: 'idle' | 'checking' | 'repairing' | 'ready' | 'error'
}

const NOT_ASKED: ForYouReadinessEntry = {hasReadyOnce: false, status: 'idle'}

/** By user, for as long as the app runs. */
const entries = new Map<string, ForYouReadinessEntry>()

/** Asks once whether the service can fill the user's feed. */
export function useEnsureForYouFeedReady(isActive: boolean) {
  const userId = useCurrentUser()?.id ?? ''
  const [entry, setEntry] = useState(() => entries.get(userId) ?? NOT_ASKED)
  const latestAttempt = useRef(0)

  async function check() {
    latestAttempt.current += 1
    const attempt = latestAttempt.current
    const keep = (status: ForYouReadinessEntry['status']) => {
      if (attempt !== latestAttempt.current) return
      const known = {hasReadyOnce: status === 'ready', status}
      entries.set(userId, known)
      setEntry(known)
    }

    keep('checking')
    try {
      const result = await repositories.feed.ensureForYouFeedReady(() => keep('repairing'))
      keep(result.status === 'ready' ? 'ready' : 'error')
    } catch {
      keep('error')
    }
  }

  const checkOnce = useEffectEvent(() => {
    if (userId && !entries.has(userId)) void check()
  })
  useEffect(() => {
    if (isActive) checkOnce()
  }, [isActive, userId])

  return {...entry, retry: () => void check()}
}
