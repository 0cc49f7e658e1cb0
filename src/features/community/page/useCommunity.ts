import {useCallback, useEffect, useRef, useState} from 'react'
import type {Community} from '@/data/repositories/records/communities'
import {repositories} from '@/data/repositories/repositories'
import {useRunOnReconnect} from '@/platform/connection/useRunOnReconnect'
import {useRunOnReturn} from '@/platform/pages/useRunOnReturn'

/** The community of a page, which asks again each time that the user comes back to it. */
export function useCommunity(communityId: string) {
  const [community, setCommunity] = useState<Community | null>(null)
  const [status, setStatus] = useState<'loading' | 'failed' | 'done'>('loading')
  const newest = useRef(0)

  /** Makes answers that are still to come count as older. */
  const replace = useCallback((newer: Community) => {
    newest.current++
    setCommunity(newer)
  }, [])

  const load = useCallback(() => {
    const attempt = ++newest.current
    const end = (outcome: 'failed' | 'done', answer: Community | null = null) => {
      if (attempt !== newest.current) return
      if (answer) setCommunity(answer)
      setStatus(outcome)
    }
    repositories.communities.getCommunity(communityId).then(
      answer => end('done', answer),
      () => end('failed'),
    )
  }, [communityId])

  useEffect(load, [load])
  useRunOnReturn(load)
  useRunOnReconnect(load, !community)

  return {
    community,
    isLoading: status === 'loading',
    hasFailed: status === 'failed',
    replace,
    reload: load,
    retry() {
      setStatus('loading')
      load()
    },
  }
}
