import {useMemo, useState} from 'react'
import {useQuery} from 'urql'
import type {ResultOf} from '@/data/operations/document'
import {GetBlockedUsersDocument} from '@/data/operations/social'
import {mapConnection} from '@/data/repositories/mappers/users'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {useRunOnReconnect} from '@/platform/connection/useRunOnReconnect'
import {setBlocked} from '@/ui/people'

/** Whom the user has blocked, here and elsewhere. */
export function useBlockedAccounts() {
  const userId = useCurrentUser()?.id ?? ''
  const [{data, fetching, error}, askAgain] = useQuery<ResultOf<typeof GetBlockedUsersDocument>>({
    query: GetBlockedUsersDocument.node,
    variables: useMemo(() => ({userId}), [userId]),
    requestPolicy: 'cache-and-network',
    pause: !userId,
  })
  const [busyIds, setBusyIds] = useState<readonly string[]>([])
  const items = data?.blockedUsers?.items
  const accounts = useMemo(() => items?.map(mapConnection) ?? [], [items])
  const hasFailed = error !== undefined && accounts.length === 0
  const retry = () => askAgain({requestPolicy: 'network-only'})
  useRunOnReconnect(retry, hasFailed)

  async function unblock(id: string) {
    setBusyIds(ids => [...ids, id])
    await setBlocked(id, false)
    setBusyIds(ids => ids.filter(busyId => busyId !== id))
  }

  return {
    accounts,
    isLoading: fetching && accounts.length === 0,
    hasFailed,
    retry,
    busyIds,
    unblock,
  }
}
