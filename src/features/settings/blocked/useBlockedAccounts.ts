import {useMemo, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {useQuery} from 'urql'
import type {ResultOf} from '@/data/operations/document'
import {GetBlockedUsersDocument} from '@/data/operations/social'
import {mapConnection} from '@/data/repositories/mappers/users'
import {repositories} from '@/data/repositories/repositories'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {useToastStore} from '@/ui/feedback'

/** Whom the user has blocked, here and elsewhere. */
export function useBlockedAccounts() {
  const {t} = useTranslation()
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

  async function unblock(id: string) {
    const {showSuccess, showError} = useToastStore.getState()
    setBusyIds(ids => [...ids, id])
    try {
      await repositories.profile.setBlocked(id, false)
      showSuccess({text: t('toast.profileUnblocked')})
    } catch {
      showError({text: t('toast.unblockProfileFailed')})
    } finally {
      setBusyIds(ids => ids.filter(busyId => busyId !== id))
    }
  }

  return {
    accounts,
    isLoading: fetching && accounts.length === 0,
    hasFailed: error !== undefined && accounts.length === 0,
    retry: () => askAgain({requestPolicy: 'network-only'}),
    busyIds,
    unblock,
  }
}
