import {useMemo, useState} from 'react'
import {useLiveAnswer} from '@/data/client/useLiveAnswer'
import {GetBlockedUsersDocument} from '@/data/operations/social'
import {mapConnection} from '@/data/repositories/mappers/users'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {setBlocked} from '@/ui/people'

/** Whom the user has blocked, here and elsewhere. */
export function useBlockedAccounts() {
  const userId = useCurrentUser()?.id ?? ''
  const {data, fetching, error, askAgain} = useLiveAnswer(
    GetBlockedUsersDocument,
    {userId},
    {pause: !userId},
  )
  const [busyIds, setBusyIds] = useState<readonly string[]>([])
  const items = data?.blockedUsers?.items
  const accounts = useMemo(() => items?.map(mapConnection) ?? [], [items])

  /** True if the service did it. */
  async function unblock(id: string): Promise<boolean> {
    setBusyIds(ids => [...ids, id])
    const isDone = await setBlocked(id, false)
    setBusyIds(ids => ids.filter(busyId => busyId !== id))
    return isDone
  }

  return {
    accounts,
    isLoading: fetching && accounts.length === 0,
    hasFailed: error !== undefined && accounts.length === 0,
    retry: askAgain,
    busyIds,
    unblock,
  }
}
