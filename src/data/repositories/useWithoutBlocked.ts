import {useMemo} from 'react'
import {useLiveAnswer} from '@/data/client/useLiveAnswer'
import {GetBlockedUsersDocument} from '@/data/operations/social'
import {useCurrentUser} from './session/sessionStore'

/**
 * Leaves out whom the user has blocked. The service does so, too, but a list may have been read
 * before.
 */
export function useWithoutBlocked<Item>(
  items: readonly Item[],
  personIdOf: (item: Item) => string | null | undefined,
): readonly Item[] {
  const blockedIds = useBlockedIds()
  return useMemo(
    () =>
      blockedIds.size > 0 ? items.filter(item => !blockedIds.has(personIdOf(item) ?? '')) : items,
    [items, blockedIds, personIdOf],
  )
}

/** Whom the user has blocked; nobody until that is known. */
export function useBlockedIds(): ReadonlySet<string> {
  const userId = useCurrentUser()?.id ?? ''
  const settings = {pause: !userId, requestPolicy: 'cache-first'} as const
  const {data} = useLiveAnswer(GetBlockedUsersDocument, {userId}, settings)
  const blocked = data?.blockedUsers?.items
  return useMemo(() => new Set(blocked?.map(({id}) => id)), [blocked])
}
